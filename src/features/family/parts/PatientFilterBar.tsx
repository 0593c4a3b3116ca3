import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import type { Routes } from '@/session/routes';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { useFilteredPatient } from '../patient';

type Props = Routes['FilterPacience'] & Pick<ComponentProps<typeof HalboFilter>, 'halboFilterStyle'>;

/**
 * The bar above a list of health records: whose they are, and the way to the patient filter. The list reads the choice
 * with `useFilteredPatient`. A filter that is left without being applied changes neither that nor the selected patient.
 */
export function PatientFilterBar({ halboFilterStyle, ...opener }: Props) {
  const navigation = useNavigation();
  return (
    <HalboFilter
      text={useFilteredPatient().title}
      halboFilterStyle={halboFilterStyle}
      onPress={() => navigation.navigate('FilterPacience', opener)}
    />
  );
}
