import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { callPhone } from '@/ui/dialogs/callPhone';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { CompatibleTreatment, ConventionValidate } from '../data/records';

// What can stand between a specialty and its hours, on the form and with the assistant.

export const AgreementRefusal = ({
  refusal,
  onClose,
}: {
  refusal?: ConventionValidate | null;
  onClose: () => void;
}) => (
  <ModalActions
    type="infoConventionCiteDetailsValue"
    isVisible={!!refusal}
    dataInfo={refusal}
    nameButtom1="Llamar"
    onPressFunction1={() => {
      callPhone(refusal?.numeroContactCenter);
      onClose();
    }}
    nameButtom2="Regresar"
    onPressFunction2={onClose}
  />
);

export const OrderRequired = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <ModalActions
    type="infoSpecialtyRequieresTreatment"
    isVisible={isVisible}
    dataInfo="Necesitas una orden médica para agendar terapia física. Agenda una cita en traumatología o fisiatría para solicitar una orden."
    nameButtom1="Cerrar"
    onPressFunction1={onClose}
  />
);

export const MissingFields = ({ names, onClose }: { names: string[]; onClose: () => void }) => (
  <ModalActions
    type="infoValidateField"
    isVisible={names.length > 0}
    title="Campos obligatorios"
    subtitle="Debes seleccionar los siguientes campos:"
    message={names.map((name) => `• ${name}`).join('\n')}
    onPressFunction={onClose}
  />
);

/** `answer` gets null when the sheet is closed without one. */
type Props = { treatment: CompatibleTreatment; answer: (yes: boolean | null) => void };

export const TreatmentQuestion = ({ treatment, answer }: Props) => (
  <BottomSheet
    isVisible
    label="Cita pendiente"
    onClose={() => answer(null)}
    buttons={
      <View style={styles.answers}>
        <HalboButton text="Agendar esta orden" handleButtonClick={() => answer(true)} />
        <HalboButton text="No" buttonType={HalboButtonType.SECONDARY} handleButtonClick={() => answer(false)} />
      </View>
    }
  >
    <View style={styles.treatment}>
      <Txt role="heading" variant="subtitle" center>
        Tienes una{' '}
        <Txt variant="subtitle" tone="info">
          cita pendiente
        </Txt>{' '}
        de esta especialidad en tu tratamiento de:
      </Txt>
      <HalboCircleProgressBar
        size={76}
        strokeWidth={8}
        progress={treatment.porcentajeAvanceTratamiento ?? 0}
        duration={3}
        backgroundColor={Colors.HalboHeader}
        text={`${treatment.totalTratamientoRealizados ?? 0}/${treatment.totalTratamientoEnviados ?? 0}`}
      />
      <Txt variant="subtitle" tone="info" center>
        {capitalizeFirstWord(treatment.nombreEspecialidad)}
      </Txt>
      <Txt variant="small" center>{`Tratamiento enviado: ${treatment.fechaTratamiento ?? ''}`}</Txt>
      <Txt bold center>
        ¿Estás agendando por este motivo?
      </Txt>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  treatment: { alignItems: 'center', gap: 8 },
  answers: { alignSelf: 'stretch', gap: 8, marginTop: 16 },
});
