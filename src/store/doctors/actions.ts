import type {
  DoctorProfile,
  DoctorRating,
  DoctorsUser,
  FavoriteDoctor,
  PendingRating,
  PostFavoriteDoctorBody,
  SpecialtyProfile,
} from '@/features/doctors/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

export const FavoritesDoctorsActions = types('favoritesDoctors', {
  FavoritesDoctors: is<{ credentials: DoctorsUser; codigoRastreo: string | null }>(),
  FavoritesDoctorsSuccess: is<FavoriteDoctor[] | null>(),
  FavoritesDoctorsError: is<Failure>(),
  PostFavoriteDoctor: is<{ body: PostFavoriteDoctorBody; credentials: DoctorsUser }>('POST_FAVORITE_DOCTORS'),
  PostFavoriteDoctorSuccess: is<string>('POST_FAVORITE_DOCTORS_SUCCESS'),
  PostFavoriteDoctorError: is<Failure>('POST_FAVORITE_DOCTORS_ERROR'),
  DeleteFavoriteDoctor: is<{ secuenciaDoctor: string; credentials: DoctorsUser }>('DELETE_FAVORITE_DOCTORS'),
  DeleteFavoriteDoctorSuccess: is<{ secuenciaDoctor: string; message: string }>('DELETE_FAVORITE_DOCTORS_SUCCESS'),
  DeleteFavoriteDoctorError: is<Failure>('DELETE_FAVORITE_DOCTORS_ERROR'),
  ResetFavoriteDoctor: is<null>('RESET_FAVORITE_DOCTORS'),
  SetFavoriteDoctor: is<Partial<FavoriteDoctor>>('SET_FAVORITE_DOCTORS'),
});

export const favoritesDoctors = named(FavoritesDoctorsActions.FavoritesDoctors, 'credentials', 'codigoRastreo');
export const favoritesDoctorsSuccess = creator(FavoritesDoctorsActions.FavoritesDoctorsSuccess);
export const FavoritesDoctorsError = failure(FavoritesDoctorsActions.FavoritesDoctorsError);
export const AddFavoriteDoctor = named(FavoritesDoctorsActions.PostFavoriteDoctor, 'body', 'credentials');
export const AddFavoriteDoctorSuccess = creator(FavoritesDoctorsActions.PostFavoriteDoctorSuccess);
export const AddFavoriteDoctorError = failure(FavoritesDoctorsActions.PostFavoriteDoctorError);
export const DiscardFavoriteDoctor = named(
  FavoritesDoctorsActions.DeleteFavoriteDoctor,
  'secuenciaDoctor',
  'credentials',
);
export const DiscardFavoriteDoctorSuccess = named(
  FavoritesDoctorsActions.DeleteFavoriteDoctorSuccess,
  'secuenciaDoctor',
  'message',
);
export const DiscardFavoriteDoctorError = failure(FavoritesDoctorsActions.DeleteFavoriteDoctorError);
/** Forgets the texts with which the servers confirmed an addition or a removal. */
export const ResetFavoriteDoctor = () => act(FavoritesDoctorsActions.ResetFavoriteDoctor, null);
/** The favourite with whom a booking begins; an empty record for every other booking. */
export const SetFavoriteDoctor = creator(FavoritesDoctorsActions.SetFavoriteDoctor);

export const SearchDoctorsActions = types('searchDoctors', {
  Doctors: is<DoctorsUser>('SEARCH_DOCTORS'),
  DoctorsSuccess: is<DoctorProfile[]>('SEARCH_DOCTORS_SUCCESS'),
  DoctorsError: is<Failure>('SEARCH_DOCTORS_ERROR'),
  SetDoctorToRating: is<PendingRating>(),
  PutDoctorRatingValue: is<{ rating: number; body: DoctorRating }>(),
  PutDoctorRatingValueSuccess: is<object>(),
  PutDoctorRatingValueError: is<Failure>(),
});

export const Doctors = creator(SearchDoctorsActions.Doctors);
export const DoctorsSuccess = creator(SearchDoctorsActions.DoctorsSuccess);
export const DoctorsError = failure(SearchDoctorsActions.DoctorsError);
export const SetDoctorToRating = creator(SearchDoctorsActions.SetDoctorToRating);
export const PutDoctorRatingValue = named(SearchDoctorsActions.PutDoctorRatingValue, 'rating', 'body');
export const PutDoctorRatingValueSuccess = () => act(SearchDoctorsActions.PutDoctorRatingValueSuccess, {});
export const PutDoctorRatingValueError = failure(SearchDoctorsActions.PutDoctorRatingValueError);

export const SpecialtiesDoctorsActions = types('specialtiesDoctors', {
  SpecialtiesDoctors: is<DoctorsUser>(),
  SpecialtiesDoctorsSuccess: is<SpecialtyProfile[]>(),
  SpecialtiesDoctorsError: is<Failure>(),
});

export const requestSpecialtiesDoctors = creator(SpecialtiesDoctorsActions.SpecialtiesDoctors);
export const SpecialtiesDoctorsSuccess = creator(SpecialtiesDoctorsActions.SpecialtiesDoctorsSuccess);
export const SpecialtiesDoctorsError = failure(SpecialtiesDoctorsActions.SpecialtiesDoctorsError);
