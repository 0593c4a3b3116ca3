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
import { MyTreatmentsDone, MyTreatmentsPending } from '@/store/treatments/actions';
import type { MyTreatment, TreatmentsPage } from '../../data/records';

export type TreatmentsQuery = Query<TreatmentsPage<MyTreatment> | null>;
export type MyTreatmentsProps = ReturnType<typeof useMyTreatmentsAction>;

const noTreatments: TreatmentsPage<MyTreatment> = { tienePermisoAdmin: true, cantidadItems: 0, items: [] };

export function useMyTreatmentsAction() {
  const dispatch = useDispatch();
  const user = Number(useSelector(selectSignInState).numeroPaciente);
  const { numeroPaciente, desde, hasta } = useFilteredPatient();
  useFamily();

  useEffect(() => choosePatient(), []);
  useFocusEffect(useCallback(() => void dispatch(saveTipoFlujo('agenda/tratamiento')), [dispatch]));

  const load = async (list: typeof MyTreatmentsDone | typeof MyTreatmentsPending) => {
    // A relative who has never been a patient has no number; without one the servers would list the user's treatments.
    if (!numeroPaciente) return noTreatments;
    // Not while rendering: the React Compiler would keep the dates of the first day.
    const period = [desde || writeDay(aYearAgo()), hasta || writeDay(today())] as const;
    return (await request(list(user, Number(numeroPaciente), ...period))).data;
  };
  const subject = [user, numeroPaciente, desde, hasta];
  const options = { refetchOnFocus: true };
  const done = useQuery(subject, () => load(MyTreatmentsDone), options);
  const pending = useQuery(subject, () => load(MyTreatmentsPending), options);
  return { pending, done };
}
