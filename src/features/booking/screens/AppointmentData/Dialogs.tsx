import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import type { CompatibleTreatment } from '../../data/records';
import { PregnancyQuestion } from '../../parts/PregnancyQuestion';
import type { AppointmentDataProps } from './useAppointmentDataAction';

/** What stands between the form and the doctors. */
export const Dialogs = ({ form, question, missing, needsOrder, ...props }: AppointmentDataProps) => (
  <>
    <BottomSheet
      isVisible={question?.about === 'pregnancy'}
      title="Información solicitada por tu aseguradora"
      titleStyle={styles.insurer}
      icon={<Drawing name="InfoModal" width={48} height={48} color={Colors.HalboCeleste} />}
      onClose={() => question?.answer(null)}
    >
      <PregnancyQuestion
        question="¿Esta cita es por control de *embarazo* ?"
        yes="Sí"
        onAnswer={(answer) => question?.answer(answer === 'S')}
      />
    </BottomSheet>
    {question?.about === 'treatment' && <TreatmentQuestion {...question} />}
    <ModalActions
      type="infoConventionCiteDetailsValue"
      isVisible={!!form.refused}
      dataInfo={form.refused}
      nameButtom1="Llamar"
      onPressFunction1={props.callConvention}
      nameButtom2="Regresar"
      onPressFunction2={props.actionTwoConvention}
    />
    <ModalActions
      type="infoSpecialtyRequieresTreatment"
      isVisible={needsOrder}
      dataInfo="Necesitas una orden médica para agendar terapia física. Agenda una cita en traumatología o fisiatría para solicitar una orden."
      nameButtom1="Cerrar"
      onPressFunction1={props.hideNeedsOrder}
    />
    <ModalActions
      type="infoValidateField"
      isVisible={missing.length > 0}
      title="Campos obligatorios"
      subtitle="Debes seleccionar los siguientes campos:"
      message={missing.map((name) => `• ${name}`).join('\n')}
      onPressFunction={props.hideMissing}
    />
  </>
);

type Props = { treatment: CompatibleTreatment; answer: (yes: boolean | null) => void };

const TreatmentQuestion = ({ treatment, answer }: Props) => (
  <BottomSheet
    isVisible
    label="Cita pendiente"
    onClose={() => answer(null)}
    buttons={
      <View style={styles.answers}>
        <ButtonCustomHalbo
          type="Agendar"
          textButton="Agendar esta orden"
          onPress={() => answer(true)}
          styleButton={styles.answer}
          styleText={styles.label}
        />
        <ButtonCustomHalbo
          type="Agendar"
          textButton="No"
          onPress={() => answer(false)}
          styleButton={[styles.answer, { backgroundColor: Colors.InfoCardBackground }]}
          styleText={[styles.label, { color: Colors.HalboCeleste }]}
        />
      </View>
    }
  >
    <HalboText
      role="heading"
      textType={HalboTextType.MEDIUM}
      textStyle={styles.title}
      textParts={[
        { text: 'Tienes una ', style: styles.large },
        { text: 'cita pendiente', color: Colors.HalboCeleste, style: styles.large },
        { text: ' de esta especialidad en tu tratamiento de:', style: styles.large },
      ]}
    />
    <HalboCircleProgressBar
      size={76}
      strokeWidth={8}
      progress={treatment.porcentajeAvanceTratamiento ?? 0}
      duration={3}
      backgroundColor={Colors.HalboHeader}
      text={`${treatment.totalTratamientoRealizados ?? 0}/${treatment.totalTratamientoEnviados ?? 0}`}
    />
    <HalboText
      text={capitalizeFirstWord(treatment.nombreEspecialidad)}
      textType={HalboTextType.MEDIUM}
      color={Colors.HalboCeleste}
      textStyle={styles.large}
    />
    <HalboText
      textType={HalboTextType.BOOK}
      textParts={[
        { text: 'Tratamiento enviado: ', style: styles.small },
        { text: treatment.fechaTratamiento ?? '', color: Colors.HalboCeleste, style: styles.small },
      ]}
    />
    <HalboText text="¿Estás agendando por este motivo?" textType={HalboTextType.MEDIUM} textStyle={styles.question} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  insurer: { marginBottom: 12, fontSize: 20 },
  title: { marginBottom: 16, textAlign: 'center' },
  large: { fontSize: 18 },
  small: { fontSize: 12 },
  question: { marginTop: 16, fontSize: 16, textAlign: 'center' },
  answers: { alignSelf: 'stretch', gap: 8, marginTop: 16 },
  answer: { borderRadius: rounded },
  label: { fontSize: 18 },
});
