import { useEffect } from 'react';
import { useFilteredPatient } from '@/features/family';
import { initiateFilterPacience } from '@/store/family/actions';
import { useDispatch } from '@/store/hooks';

/** The patient filter for the screen that offers it: what was chosen there goes when that screen does. */
export function useOwnFilter() {
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(initiateFilterPacience()), [dispatch]);
  return useFilteredPatient();
}
