import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reduxState } from '@/store/access';
import { AppointmentData } from './AppointmentData';
import { begin, type Form } from './form';
import { useAppointmentDataAction } from './useAppointmentDataAction';

/** A booking that has been started anew, maybe for somebody else, gets a form of its own. */
export default function AppointmentDataScreen() {
  const [begun, setBegun] = useState<Form | null>(null);
  const focused = useIsFocused();
  useEffect(() => {
    if (focused) setBegun(begin(reduxState.getState()));
  }, [focused]);
  if (!begun) return null;
  const { fromPage, start, patient } = begun;
  return <Filling key={JSON.stringify([fromPage, start, patient.numeroIdentificacion])} begun={begun} />;
}

const Filling = ({ begun }: { begun: Form }) => <AppointmentData {...useAppointmentDataAction(begun)} />;
