import { useReservationsKey } from '@/session/reservations';
import { MultipleTherapies } from './MultipleTherapies';
import { useMultipleTherapiesAction } from './useMultipleTherapiesAction';

export default function MultipleTherapiesScreen() {
  const reservations = useReservationsKey();
  // The ticks go with the therapies that they were set on.
  return <Selection key={reservations} reservations={reservations} />;
}

function Selection({ reservations }: { reservations: number }) {
  return <MultipleTherapies {...useMultipleTherapiesAction(reservations)} />;
}
