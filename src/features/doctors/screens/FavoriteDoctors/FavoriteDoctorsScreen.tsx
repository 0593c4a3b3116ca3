import { FavoriteDoctors } from './FavoriteDoctors';
import { useFavoriteDoctorsAction } from './useFavoriteDoctorsAction';

export default function FavoriteDoctorsScreen() {
  return <FavoriteDoctors {...useFavoriteDoctorsAction()} />;
}
