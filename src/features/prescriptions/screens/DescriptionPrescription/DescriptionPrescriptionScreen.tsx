import { type RouteProp, useRoute } from '@react-navigation/native';
import { RequestError } from '@/core/answer';
import { permissions } from '@/platform/permissions';
import { biometricLock } from '@/session/biometricLock';
import type { Routes } from '@/session/routes';
import { EmptyState } from '@/ui/frames/EmptyState';
import type { Medicine } from '../../data/records';
import { PrescriptionDetail } from '../../parts/PrescriptionDetail';
import { reminderOf } from '../../reminder';

const permittedReminder = async (medicine: Medicine) => {
  if ((await permissions.request('calendar')) !== 'granted') {
    throw new RequestError('Permission to access calendar was denied');
  }
  await biometricLock.whenUncovered();
  return reminderOf(medicine, 'Sin título');
};

/** A prescription opened from its treatment. The calendar's permission is asked at the first reminder. */
export default function DescriptionPrescriptionScreen() {
  const data = useRoute<RouteProp<Routes, 'DescriptionPrescription'>>().params?.data;
  return (
    <PrescriptionDetail
      secuenciaReceta={data?.secuenciaReceta ?? null}
      secuenciaAtencion={data?.secuenciaAtencion ?? null}
      empty={<EmptyState drawing="NoRecipe" title="No hay recetas disponibles" />}
      reminderOf={permittedReminder}
    />
  );
}
