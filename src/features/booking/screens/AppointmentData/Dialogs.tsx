import { StyleSheet } from 'react-native';
import { TaskStatus } from '@/session/TaskStatus';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { Drawing } from '@/ui/drawings/Drawing';
import { Colors } from '@/ui/theme/colors';
import { typeScale } from '@/ui/theme/typography';
import { AgreementRefusal, MissingFields, OrderRequired, TreatmentQuestion } from '../../parts/Obstacles';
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
    <AgreementRefusal refusal={form.refused} onClose={props.actionTwoConvention} />
    <OrderRequired isVisible={needsOrder} onClose={props.hideNeedsOrder} />
    <MissingFields names={missing} onClose={props.hideMissing} />
    <TaskStatus task={props.updateNotice} />
  </>
);

const styles = StyleSheet.create({ insurer: { marginBottom: 12, ...typeScale.heading } });
