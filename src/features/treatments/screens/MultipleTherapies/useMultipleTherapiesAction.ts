import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { startBookingFrom } from '@/features/booking';
import { useSelector } from '@/store/hooks';
import { selectTreatmentTherapiesSelected } from '@/store/treatments/selectors';
import type { BookableLine } from '../../data/records';
import { withPatientOfGroup } from '../../linePatient';
import type { LineAction } from '../../lineViews';
import { useLineActions } from '../../useLineActions';
import { useTherapies } from './useTherapies';

export type MultipleTherapiesProps = ReturnType<typeof useMultipleTherapiesAction>;

export function useMultipleTherapiesAction(reservations: number) {
  const navigation = useNavigation();
  const group = useSelector(selectTreatmentTherapiesSelected);
  const maximumAgendaQuantity = useSelector((state) => state.multipleTherapies.maximumAgendaQuantity);
  const { query, servicesDetails } = useTherapies(group, reservations);
  const convention = group?.datosConvenio ?? null;
  const lines = useLineActions(convention);
  /** Places in `servicesDetails`. */
  const [selectedItems, setSelectedItems] = useState<number[]>([]);

  const handleCheckItem = (index: number) =>
    setSelectedItems((now) => {
      if (now.includes(index)) return now.filter((one) => one !== index);
      return now.length < maximumAgendaQuantity ? [...now, index] : now;
    });

  const handleButtonClick = () => {
    if (!group || !selectedItems.length) return;
    if (group.permiteReserva === 'N') return lines.showBlocked(group);
    const therapies = servicesDetails.filter((_, index) => selectedItems.includes(index));
    lines.task.run(async () => {
      await startBookingFrom(
        { kind: 'therapies', line: group, therapies },
        { flow: 'agenda/tratamiento/terapia_agrupada', convention },
      );
      navigation.navigate('AppointmentData');
    });
  };

  const actions: Partial<Record<LineAction, (line: BookableLine) => unknown>> = lines.actions;
  return {
    query,
    servicesDetails,
    maximumAgendaQuantity,
    selectedItems,
    handleCheckItem,
    handleButtonClick,
    onLineAction: (line: BookableLine, action: LineAction) =>
      group && actions[action]?.(withPatientOfGroup(line, group)),
    lineStatus: lines.status,
  };
}
