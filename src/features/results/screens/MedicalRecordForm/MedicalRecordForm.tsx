import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { HalboDatePicker } from '@/ui/pickers/HalboDatePicker';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { longestReason } from './form';
import type { MedicalRecordFormProps } from './useMedicalRecordFormAction';

const terms = 'Acepto los términos y condiciones';

export const MedicalRecordForm = ({ task, form, confirmation, change, invalid, ...on }: MedicalRecordFormProps) => (
  <Page title="Historia clínica" footer={<HalboButton text="Solicitar" handleButtonClick={on.sendSolicitude} />}>
    <HalboDatePicker
      label="Desde la fecha"
      placeholder="Desde la fecha"
      invalid={invalid('fechaDesde')}
      onValueChange={({ label }) => change({ fechaDesde: label })}
    />
    <HalboDatePicker
      label="Hasta la fecha"
      placeholder="Hasta la fecha"
      invalid={invalid('fechaHasta')}
      onValueChange={({ label }) => change({ fechaHasta: label })}
    />
    <HalboTextInput
      label="Motivo de su consulta"
      multiline
      autoCapitalize="sentences"
      value={form.motivo}
      invalid={invalid('motivo')}
      onChangeText={(motivo) => motivo.length <= longestReason && change({ motivo })}
    />
    <Row justify="flex-end">
      <Txt variant="small" tone="neutral">
        {form.motivo.length}/{longestReason}
      </Txt>
    </Row>
    <CheckedHalbo
      type="checked"
      label={terms}
      checked={form.acceptsTerms}
      invalid={invalid('acceptsTerms')}
      backgroundColor={Colors.HalboCeleste}
      onPress={() => change({ acceptsTerms: !form.acceptsTerms })}
    >
      <Txt>{terms}</Txt>
    </CheckedHalbo>
    <TaskStatus task={task} />
    <ModalHalboWarning
      isVisible={!!confirmation}
      title="Halbo"
      subtitle={confirmation}
      buttonName2="Aceptar"
      onButton2Click={on.gotoHome}
    />
  </Page>
);
