import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reduxState } from '@/store/access';
import { AppointmentData } from './AppointmentData';
import { begin, type Form } from './form';
import { useAppointmentDataAction } from './useAppointmentDataAction';

/** A booking that has been started anew, maybe for somebody else, gets a form of its own. */
export default function AppointmentDataScreen() {
  const [initialForm, setInitialForm] = useState<Form | null>(null);
  const focused = useIsFocused();
  useEffect(() => {
    if (focused) setInitialForm(begin(reduxState.getState()));
  }, [focused]);
  if (!initialForm) return null;
  const { fromPage, start, patient } = initialForm;
  return <Filling key={JSON.stringify([fromPage, start, patient.numeroIdentificacion])} initialForm={initialForm} />;
}

const Filling = ({ initialForm }: { initialForm: Form }) => (
  <AppointmentData {...useAppointmentDataAction(initialForm)} />
);
