import { useNavigation } from '@react-navigation/native';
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
  const query = useQuery([identificacion], () => request(favoritesDoctors({ identificacion }, codigoRastreo)), {
    refetchOnFocus: true,
  });
  const task = useTask();

  return {
    doctors: query.data === undefined ? undefined : (held ?? []),
    query,
    task,
    navigateToSearchDoctors: () => navigation.navigate('SearchDoctorsScreen'),
    handleDiscardFavoriteDoctor: ({ secuencia }: FavoriteDoctor) =>
      task.run(async () => {
        const { message } = await request(DiscardFavoriteDoctor(secuencia ?? '', { identificacion })).catch(
          (error: unknown) => {
            query.refetch();
            throw error;
          },
        );
        showSuccessMessage(message);
      }),
    handleBook: (doctor: FavoriteDoctor) => {
      startBooking({ kind: 'favourite', doctor }, { flow: 'agenda/doctorFavorito' });
      navigation.navigate('AppointmentData');
    },
  };
}
