import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reduxState } from '@/store/access';
import { LeaveQuestion } from '../../parts/LeaveQuestion';
import { useLeavingHeldHours } from '../../parts/leaving';
import { AppointmentData } from './AppointmentData';
import { begin, type Form } from './form';
import { useAppointmentDataAction } from './useAppointmentDataAction';

/** A booking that has been started anew, maybe for somebody else, gets a form of its own. */
export default function AppointmentDataScreen() {
  const [initialForm, setInitialForm] = useState<Form | null>(null);
  const focused = useIsFocused();
  // A therapy without free days leads back here, while the hours of those before it are held.
  const leaving = useLeavingHeldHours();
  useEffect(() => {
    if (focused) setInitialForm(begin(reduxState.getState()));
  }, [focused]);
  if (!initialForm) return null;
  const { fromPage, start, patient } = initialForm;
  return (
    <>
      <Filling key={JSON.stringify([fromPage, start, patient.numeroIdentificacion])} initialForm={initialForm} />
      <LeaveQuestion leaving={leaving} />
    </>
  );
}

const Filling = ({ initialForm }: { initialForm: Form }) => (
  <AppointmentData {...useAppointmentDataAction(initialForm)} />
);
