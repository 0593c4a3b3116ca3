import type { Answer } from '@/core/answer';
import type {
  DoctorProfile,
  DoctorRating,
  DoctorsUser,
  FavoriteDoctor,
  PostFavoriteDoctorBody,
  SpecialtyProfile,
} from './records';

export interface FavoritesDoctorsUseCase {
  invokeFavoritesDoctors(user: DoctorsUser, codigoRastreo: string | null): Promise<Answer<FavoriteDoctor[] | null>>;
  invokeAddFavoriteDoctor(doctor: PostFavoriteDoctorBody, user: DoctorsUser): Promise<Answer>;
  invokeDiscardFavoriteDoctor(secuenciaDoctor: string, user: DoctorsUser): Promise<Answer>;
}

export interface SearchDoctorsUseCase {
  invokeSearchDoctors(user: DoctorsUser): Promise<Answer<DoctorProfile[]>>;
  invokePutDoctorRating(secuenciaCalificacion: number, rating: DoctorRating): Promise<Answer>;
}

export interface SpecialtiesDoctorsUseCase {
  invokeSpecialtiesDoctors(user: DoctorsUser): Promise<Answer<SpecialtyProfile[]>>;
}
