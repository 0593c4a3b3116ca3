import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { aYearAgo, today, writeDay } from '@/core/dates';
import { choosePatient, useFamily, useFilteredPatient } from '@/features/family';
import type { Query } from '@/session/useQuery';
import { useQuery } from '@/session/useQuery';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectSignInState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { MyTreatmentsDone, MyTreatmentsPending, type TreatmentsAnswer } from '@/store/treatments/actions';

export type TreatmentsQuery = Query<TreatmentsAnswer>;
export type MyTreatmentsProps = ReturnType<typeof useMyTreatmentsAction>;

export function useMyTreatmentsAction() {
  const dispatch = useDispatch();
  const user = Number(useSelector(selectSignInState).numeroPaciente);
  const { numeroPaciente, desde, hasta } = useFilteredPatient();
  useFamily();

  useEffect(() => choosePatient(), []);
  useFocusEffect(useCallback(() => void dispatch(saveTipoFlujo('agenda/tratamiento')), [dispatch]));

  const subject = [user, Number(numeroPaciente), desde || writeDay(aYearAgo()), hasta || writeDay(today())] as const;
  const options = { refetchOnFocus: true };
  const done = useQuery([subject], () => request(MyTreatmentsDone(...subject)), options);
  const pending = useQuery([subject], () => request(MyTreatmentsPending(...subject)), options);
  return { pending, done };
}
