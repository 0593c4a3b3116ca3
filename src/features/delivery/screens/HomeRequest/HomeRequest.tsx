import { StyleSheet } from 'react-native';
import { typedPhone } from '@/core/checks';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { RequiredFieldsModal } from '@/ui/dialogs/RequiredFieldsModal';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { Txt } from '@/ui/text/Txt';
import { type HomeRequestSettings, useHomeRequestAction } from './useHomeRequestAction';

const services = ['Laboratorio', 'Farmacia'] as const;

/** Asks for medicines or for the laboratory's visit at home. */
export function HomeRequest(settings: HomeRequestSettings) {
  const { values, change, patients, cities, problems, invalid, ...form } = useHomeRequestAction(settings);
  return (
    <Page title={settings.title}>
      <Card>
        {!settings.service && (
          <Row role="radiogroup" aria-label="Servicio" gap={28} wrap style={styles.services}>
            {services.map((service) => (
              <CheckedHalbo
                key={service}
                type="radio"
                label={service}
                checked={values.service === service}
                onPress={() => change({ service })}
              >
                <Txt bold style={styles.service}>
                  {service}
                </Txt>
              </CheckedHalbo>
            ))}
          </Row>
        )}
        <QueryStatus query={form.lists} />
        {!!patients?.length && (
          <HalboPicker
            labelText="Selecciona el paciente"
            placeholder="Selecciona el paciente"
            title="Pacientes"
            items={patients}
            invalid={invalid('patient')}
            item={patients.find(({ value }) => value === values.patient?.numeroIdentificacion)}
            onItemChange={({ data }) => change({ patient: data })}
          />
        )}
        {patients?.length === 0 && <Txt tone="danger">No existen familiares</Txt>}
        {!!cities?.length && (
          <HalboPicker
            labelText="Selecciona la ciudad"
            placeholder="Selecciona la ciudad"
            title="Ciudades"
            items={cities}
            invalid={invalid('city')}
            item={cities.find(({ data }) => data === values.city)}
            onItemChange={({ data }) => change({ city: data })}
          />
        )}
        <HalboTextInput
          placeholder="Teléfono móvil"
          type="phone-pad"
          autoComplete="tel"
          text={values.phone}
          invalid={invalid('phone')}
          onChangeText={(text) => change({ phone: typedPhone(text, values.phone) })}
        />
        <HalboTextInput
          placeholder="Dirección"
          autoComplete="street-address"
          autoCapitalize="sentences"
          text={values.address}
          invalid={invalid('address')}
          onChangeText={(address) => change({ address })}
        />
        <HalboButton text="Solicitar" handleButtonClick={form.sendDelivery} />
      </Card>

      {form.permissionNotice}
      <TaskStatus task={form.task} />
      <Message text={form.noCities && 'No existen ciudades'} onClose={form.closeNoCities} />
      <Message text={form.accepted} button={settings.doneButton} onClose={form.closeAccepted} />
      {settings.service ? (
        <Message text={problems[0]} onClose={form.closeProblems} />
      ) : (
        <RequiredFieldsModal
          isVisible={problems.length > 0}
          title="Campos requeridos"
          items={problems}
          onClose={form.closeProblems}
        />
      )}
    </Page>
  );
}

type MessageProps = { text?: string | false; button?: string; onClose: () => void };
const Message = ({ text, button = 'Aceptar', onClose }: MessageProps) => (
  <ModalHalboWarning
    isVisible={!!text}
    title="Halbo"
    subtitle={text || ''}
    buttonName2={button}
    onButton2Click={onClose}
  />
);

const styles = StyleSheet.create({
  services: { paddingVertical: 10 },
  service: { paddingVertical: 2 },
});
