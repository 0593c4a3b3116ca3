import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { selectReservationChanges } from '@/store/booking/selectors';
import { useSelector } from '@/store/hooks';

/**
 * A key for whatever offers to book: it changes when the screen is back in view after hours were reserved or released.
 * Unlike a reload, a new key leaves no old "Agendar" to press while the answer is on its way, or after it has failed.
 */
export function useReservationsKey() {
  const changes = useSelector(selectReservationChanges);
  const focused = useIsFocused();
  const [seen, setSeen] = useState(changes);
  if (focused && seen !== changes) setSeen(changes);
  return seen;
}

/** For a detail that only shows a copy of its list's record: once that is out of date, the way back goes on to the list. */
export function useLeaveAfterReserving() {
  const navigation = useNavigation();
  const key = useReservationsKey();
  const [opened] = useState(key);
  useEffect(() => {
    if (key !== opened) navigation.goBack();
  }, [key, opened, navigation]);
}
