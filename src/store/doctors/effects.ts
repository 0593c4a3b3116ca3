import { data, effect } from '../kit';
import * as to from './actions';

const { FavoritesDoctorsActions, SearchDoctorsActions, SpecialtiesDoctorsActions } = to;

export const favoriteDoctorEpic = effect(
  FavoritesDoctorsActions.FavoritesDoctors,
  ({ credentials, codigoRastreo }, { favoritesDoctorsInService }) =>
    favoritesDoctorsInService.invokeFavoritesDoctors(credentials, codigoRastreo),
  data(to.favoritesDoctorsSuccess),
  to.FavoritesDoctorsError,
  // A list that was asked for before would bring the discarded doctor back.
  { newest: true, cancelledBy: [FavoritesDoctorsActions.DeleteFavoriteDoctorSuccess] },
);
export const addFavoriteDoctorEpic = effect(
  FavoritesDoctorsActions.PostFavoriteDoctor,
  ({ body, credentials }, { favoritesDoctorsInService }) =>
    favoritesDoctorsInService.invokeAddFavoriteDoctor(body, credentials),
  ({ message }) => to.AddFavoriteDoctorSuccess(message),
  to.AddFavoriteDoctorError,
);
export const deleteFavoriteDoctorEpic = effect(
  FavoritesDoctorsActions.DeleteFavoriteDoctor,
  ({ secuenciaDoctor, credentials }, { favoritesDoctorsInService }) =>
    favoritesDoctorsInService.invokeDiscardFavoriteDoctor(secuenciaDoctor, credentials),
  ({ message }, { secuenciaDoctor }) => to.DiscardFavoriteDoctorSuccess(secuenciaDoctor, message),
  to.DiscardFavoriteDoctorError,
);

export const searchDoctorEpic = effect(
  SearchDoctorsActions.Doctors,
  (user, { searchDoctorsInService }) => searchDoctorsInService.invokeSearchDoctors(user),
  data(to.DoctorsSuccess),
  to.DoctorsError,
  { newest: true },
);
export const PutDoctorRatingEpic = effect(
  SearchDoctorsActions.PutDoctorRatingValue,
  ({ rating, body }, { searchDoctorsInService }) => searchDoctorsInService.invokePutDoctorRating(rating, body),
  to.PutDoctorRatingValueSuccess,
  to.PutDoctorRatingValueError,
);

export const SpecialtiesDoctorsEpic = effect(
  SpecialtiesDoctorsActions.SpecialtiesDoctors,
  (user, { specialtiesDoctorsInService }) => specialtiesDoctorsInService.invokeSpecialtiesDoctors(user),
  data(to.SpecialtiesDoctorsSuccess),
  to.SpecialtiesDoctorsError,
  { newest: true },
);

export const effects = [
  favoriteDoctorEpic,
  addFavoriteDoctorEpic,
  deleteFavoriteDoctorEpic,
  searchDoctorEpic,
  PutDoctorRatingEpic,
  SpecialtiesDoctorsEpic,
];
