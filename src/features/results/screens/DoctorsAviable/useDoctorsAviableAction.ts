import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFilteredPatient } from '@/features/family';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { MedicalRecordGetDoctors } from '@/store/results/medicalRecord';
import { selectMedicalRecordSpeciality } from '@/store/results/selectors';
import { showDangerMsg } from '@/ui/dialogs/flash';
import type { DoctorSelect, MedicalRecordDoctor } from '../../data/records';

export const doctorKey = ({ codigoMedico, codigoEspecialidad }: DoctorSelect) =>
  `${codigoMedico}_${codigoEspecialidad}`;

/** A doctor who attended at two centres is listed twice. */
const unique = (doctors: MedicalRecordDoctor[]) => [...new Map(doctors.map((one) => [doctorKey(one), one])).values()];

export type DoctorsAviableProps = ReturnType<typeof useDoctorsAviableAction>;

export function useDoctorsAviableAction() {
  useScreenTracking('Historia clínica /selección citas');
  const navigation = useNavigation();
  const { tipoIdentificacion, numeroIdentificacion } = useFilteredPatient();
  const { specialitySelected, online } = useSelector(selectMedicalRecordSpeciality);

  const params = {
    tipoIdentificacion,
    numeroIdentificacion,
    codigoEspecialidad: specialitySelected,
    esOnline: online || '',
  };
  const query = useQuery([params], async () =>
    unique((await request(MedicalRecordGetDoctors(params))).doctorsList ?? []),
  );
  const doctors = query.data ?? [];

  const [keys, setKeys] = useState<string[]>([]);
  const chosen = keys.flatMap((key) => doctors.find((one) => doctorKey(one) === key) ?? []);
  const allSelected = chosen.length > 0 && chosen.length === doctors.length;

  return {
    query,
    allSelected,
    isSelected: (doctor: DoctorSelect) => keys.includes(doctorKey(doctor)),
    toggleDoctorSelection: (doctor: DoctorSelect) => {
      const key = doctorKey(doctor);
      setKeys((now) => (now.includes(key) ? now.filter((one) => one !== key) : [...now, key]));
    },
    selectAllDoctors: () => setKeys(allSelected ? [] : [...new Set([...keys, ...doctors.map(doctorKey)])]),
    continueClick: () => {
      if (!chosen.length) return showDangerMsg('No ha seleccionado doctores');
      navigation.navigate('MedicalRecordForm', {
        doctors: chosen.map(({ codigoEspecialidad, codigoMedico }) => ({ codigoEspecialidad, codigoMedico })),
      });
    },
  };
}
