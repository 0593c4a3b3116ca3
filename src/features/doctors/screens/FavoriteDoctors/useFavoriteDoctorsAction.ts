import { useNavigation } from '@react-navigation/native';
import { unlessDone } from '@/core/answer';
import { startBooking } from '@/features/booking';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId, selectVersionControl } from '@/store/account/selectors';
import { DiscardFavoriteDoctor, favoritesDoctors } from '@/store/doctors/actions';
import { selectFavoritesDoctorsList } from '@/store/doctors/selectors';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import type { FavoriteDoctor } from '../../data/records';

export type FavoriteDoctorsProps = ReturnType<typeof useFavoriteDoctorsAction>;

export function useFavoriteDoctorsAction() {
  useScreenTracking('Doctores favoritos');
  const navigation = useNavigation();
  const identificacion = useSelector(selectUserId);
  const { codigoRastreo } = useSelector(selectVersionControl);
  // The store's list, because a discarded doctor leaves it without a reload.
  const held = useSelector(selectFavoritesDoctorsList);
  const load = () => request(favoritesDoctors({ identificacion }, codigoRastreo));
  const query = useQuery([identificacion], load, { refetchOnFocus: true });
  const task = useTask();

  return {
    doctors: query.data === undefined ? undefined : (held ?? []),
    query,
    task,
    navigateToSearchDoctors: () => navigation.navigate('SearchDoctorsScreen'),
    handleDiscardFavoriteDoctor: ({ secuencia }: FavoriteDoctor) =>
      task.run(async () => {
        const discarded = await request(DiscardFavoriteDoctor(secuencia ?? '', { identificacion })).catch(
          unlessDone(async () => !(await load())?.some((one) => one.secuencia === secuencia)),
        );
        showSuccessMessage(discarded ? discarded.message : 'Este doctor ya no está en tus favoritos.');
      }),
    handleBook: (doctor: FavoriteDoctor) => {
      startBooking({ kind: 'favourite', doctor }, { flow: 'agenda/doctorFavorito' });
      navigation.navigate('AppointmentData');
    },
  };
}
