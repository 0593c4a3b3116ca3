import type { DoctorProfile, FavoriteDoctor, PendingRating, SpecialtyProfile } from '@/features/doctors/data/records';
import { reducer } from '../kit';
import { idle, notLoading } from '../shapes';
import { FavoritesDoctorsActions, SearchDoctorsActions, SpecialtiesDoctorsActions } from './actions';

const waiting = { start: { loading: true } };

export const initialFavoritesDoctorsState = {
  identificacion: '',
  ...notLoading,
  favoritesDoctorsList: [] as FavoriteDoctor[] | null,
  favoriteDoctor: null as Partial<FavoriteDoctor> | null,
  addSuccessMessage: null as string | null,
  deleteSuccessMessage: null as string | null,
  errorMessage: null,
};
export const FavoriteDoctorsReducer = reducer(
  initialFavoritesDoctorsState,
  FavoritesDoctorsActions,
  {
    DeleteFavoriteDoctorSuccess: ({ favoritesDoctorsList }, { secuenciaDoctor, message }) => ({
      favoritesDoctorsList: (favoritesDoctorsList ?? []).filter(({ secuencia }) => secuencia !== secuenciaDoctor),
      deleteSuccessMessage: message,
    }),
    ResetFavoriteDoctor: { addSuccessMessage: null, deleteSuccessMessage: null },
    SetFavoriteDoctor: 'favoriteDoctor',
  },
  {
    FavoritesDoctors: { ...waiting, data: 'favoritesDoctorsList' },
    // no message in between, so that the same words twice are shown twice
    PostFavoriteDoctor: {
      data: 'addSuccessMessage',
      busy: null,
      start: { status: 'success', addSuccessMessage: null },
      failed: { addSuccessMessage: null },
    },
    DeleteFavoriteDoctor: {
      busy: null,
      start: { status: 'success', deleteSuccessMessage: null },
      failed: { deleteSuccessMessage: null },
    },
  },
);

export const initialSearchDoctorsState = {
  identificacion: '',
  ...notLoading,
  doctorsList: [] as DoctorProfile[],
  currentDoctorRating: null as PendingRating | null,
};
export const SearchDoctorsReducer = reducer(
  initialSearchDoctorsState,
  SearchDoctorsActions,
  {
    SetDoctorToRating: (_, rating) => ({ status: 'idle', currentDoctorRating: rating }),
    // The screen doesn't wait for the answer: another appointment may be up for rating by now.
    PutDoctorRatingValueSuccess: ({ currentDoctorRating: held }, _, sent) => ({
      status: 'success',
      currentDoctorRating: held?.secuenciaCalificacion === sent?.rating ? null : held,
    }),
  },
  {
    Doctors: { ...waiting, data: 'doctorsList' },
    PutDoctorRatingValue: { busy: null, start: { status: 'idle' } },
  },
);

export const initialSpecialtiesDoctorsState = {
  identificacion: '',
  ...idle,
  specialtiesDoctorsList: [] as SpecialtyProfile[],
};
export const SpecialtiesDoctorsReducer = reducer(
  initialSpecialtiesDoctorsState,
  SpecialtiesDoctorsActions,
  {},
  { SpecialtiesDoctors: { start: {}, data: 'specialtiesDoctorsList', bySubject: 'specialtiesDoctorsList' } },
);
