import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { loadCode } from '@/core/loadCode';
import { log } from '@/core/log';
import { useHomeAppointments } from '@/features/appointments/parts/HomeAppointments';
import type { MyTreatmentDetailsByService } from '@/features/treatments/data/records';
import { getSyncState } from '@/session/healthLink';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectSignInState, selectUserId } from '@/store/account/selectors';
import { familyGroup } from '@/store/family/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { MyTreatmentsPendingForHome } from '@/store/treatments/actions';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { greeting } from './greeting';
import { checkVersion } from './versionGate';

const loadTreatments = () => loadCode(import('@/features/treatments'));

/** Its code is fetched only for a user who has linked his phone's health data. */
const startHealthUpload = async () => {
  if ((await getSyncState()).isActivitySynced) await (await import('@/features/health')).uploadHealthData();
};

export function useHomeAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const identificacion = useSelector(selectUserId);
  const { nombre, numeroPaciente } = useSelector(selectSignInState);
  const [salutation, setSalutation] = useState(() => greeting());
  useScreenTracking('Home');

  // A check that fails keeps nobody out. The appointments wait for it, because they carry its tracking code.
  const check = useQuery([identificacion], () => checkVersion(identificacion, () => !navigation.isFocused()), {
    enabled: !!identificacion,
  });
  const appointments = useHomeAppointments(!!identificacion && !check.loading);
  const treatments = useQuery(
    [numeroPaciente],
    async () => (numeroPaciente ? request(MyTreatmentsPendingForHome(Number(numeroPaciente))) : []),
    { refetchOnFocus: true },
  );

  useFocusEffect(
    useCallback(() => {
      setSalutation(greeting());
      dispatch(saveTipoFlujo(''));
      if (identificacion) dispatch(familyGroup({ identificacion }));
      startHealthUpload().catch(() => log('The health upload could not be loaded'));
    }, [dispatch, identificacion]),
  );

  // A check that has failed is repeated, since it brings the assistant. The lists follow it by themselves.
  const others = check.error ? [check] : [appointments.upcoming, appointments.priority];
  /** A lost connection fails every part at once, and one "Reintentar" brings them all back. */
  const retry = async () => {
    await Promise.all([treatments, ...others].map((part) => part.error && part.refetch()));
  };

  return {
    salutation,
    name: nombre ?? '',
    check,
    treatments,
    appointments,
    retry,
    refresh: () => Promise.all([treatments.refresh(), ...others.map((part) => part.refetch())]),
    openTreatments: () => navigation.navigate('MyTreatmentsScreen'),
    openTreatment: (treatment: MyTreatmentDetailsByService) =>
      loadTreatments().then(
        ({ openTreatment }) => {
          dispatch(saveTipoFlujo('agenda/tratamiento'));
          openTreatment(treatment);
        },
        (error: Error) => showDangerMsg(error.message),
      ),
  };
}
export type HomeProps = ReturnType<typeof useHomeAction>;
