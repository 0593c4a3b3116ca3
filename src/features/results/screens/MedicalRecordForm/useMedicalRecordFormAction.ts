import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { canalOrigen } from '@/core/http';
import { useFilteredPatient } from '@/features/family';
import type { Routes } from '@/session/routes';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { perhapsReceived, useWriteTask } from '@/session/useWriteTask';
import { useDispatch } from '@/store/hooks';
import { request } from '@/store/request';
import {
  InitiateMedicalRecordSolicitude,
  InitiateMedicalRecordSpeciality,
  MedicalRecordSolicitude,
} from '@/store/results/medicalRecord';
import { useChecks } from '@/ui/inputs/checks';
import { emptyForm, type Form, problemsOf } from './form';

export type MedicalRecordFormProps = ReturnType<typeof useMedicalRecordFormAction>;

export function useMedicalRecordFormAction() {
  useScreenTracking('Historia clínica / especialidad');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const doctores = useRoute<RouteProp<Routes, 'MedicalRecordForm'>>().params?.doctors ?? [];
  useParamsGuard(doctores.length > 0);
  const { numeroIdentificacion, tipoIdentificacion } = useFilteredPatient();

  const notesOf = doctores
    .map(({ codigoEspecialidad, codigoMedico }) => `${codigoEspecialidad}_${codigoMedico}`)
    .sort();
  const task = useWriteTask(['medical record', numeroIdentificacion, ...notesOf], perhapsReceived);
  const [form, setForm] = useState(emptyForm);
  const [confirmation, setConfirmation] = useState('');
  const { pass, invalid } = useChecks(problemsOf(form), (messages) => task.fail(messages.join('\n')));

  const send = async () => {
    const action = MedicalRecordSolicitude({
      codigoUsuario: numeroIdentificacion,
      codigoTipoIdentificacion: tipoIdentificacion,
      numeroIdentificacion,
      motivo: form.motivo,
      fechaDesde: form.fechaDesde,
      fechaHasta: form.fechaHasta,
      tipoSolicitud: 'HC',
      canalOrigen,
      doctores,
    });
    const { message } = await task.send(() => request(action));
    setConfirmation(message || 'Recibimos tu solicitud.');
  };

  return {
    task,
    form,
    confirmation,
    invalid,
    change: (fields: Partial<Form>) => setForm((now) => ({ ...now, ...fields })),
    sendSolicitude: () => {
      Keyboard.dismiss();
      if (pass()) task.run(send);
    },
    gotoHome: () => {
      dispatch(InitiateMedicalRecordSpeciality());
      dispatch(InitiateMedicalRecordSolicitude());
      setConfirmation('');
      navigation.navigate('RiVuzur');
    },
  };
}
