import { get, put } from '@/core/endpoint';
import { HttpClient } from '@/core/http';
import { once } from '@/core/once';
import { query } from '@/core/query';
import { Constant } from '@/core/settings';
import {
  type DoctorRating,
  type DoctorsUser,
  DtoToDoctorsPayload,
  DtoToFavoriteDoctorPayload,
  DtoToPostFavoriteDoctor,
  DtoToPostFavoriteDoctorPayload,
  DtoToSpecialtiesDoctorsPayload,
  type PostFavoriteDoctorBody,
} from './records';

const http = new HttpClient();

// Adding needs an authorisation and discarding must not name the channel, so these two use the client directly.
export const FavoritesDoctorsRepository = {
  getFavoritesDoctors$: get(
    'perfil/doctores/favoritos',
    'codigoUsuario:identificacion nemonitoTipocSucursal==QTA idPersona:identificacion codigoRastreo?',
    DtoToFavoriteDoctorPayload,
  ),
  addFavoriteDoctor$: async (body: PostFavoriteDoctorBody, { identificacion }: DoctorsUser) => {
    const path = `perfil/doctores/favoritos/agregar?${query({ codigoUsuario: identificacion })}`;
    const answer = await http.post(path, DtoToPostFavoriteDoctor(body), Constant.favoriteDoctorCredential);
    return DtoToPostFavoriteDoctorPayload(answer);
  },
  discardFavoriteDoctor$: async (secuenciaDoctor: string, { identificacion }: DoctorsUser) => {
    const path = `perfil/doctores/favoritos/eliminar?${query({ codigoUsuario: identificacion, secuenciaDoctor })}`;
    return DtoToPostFavoriteDoctorPayload(await http.delete(path, null, ''));
  },
};

export const SearchDoctorsRepository = {
  getDoctors$: get('perfil/doctores', 'codigoUsuario:identificacion', DtoToDoctorsPayload),
  putDoctorRating$: put('perfil/calificacion/{secuenciaCalificacion}', '', DtoToPostFavoriteDoctorPayload, {
    channel: false,
  }),
};

export const SpecialtiesDoctorsRepository = {
  getSpecialtiesDoctors$: get('perfil/especialidades', 'codigoUsuario:identificacion', DtoToSpecialtiesDoctorsPayload),
};

export class FavoritesDoctorsUseCase {
  invokeFavoritesDoctors = (user: DoctorsUser, codigoRastreo: string | null) =>
    FavoritesDoctorsRepository.getFavoritesDoctors$({ ...user, codigoRastreo });
  invokeAddFavoriteDoctor = FavoritesDoctorsRepository.addFavoriteDoctor$;
  invokeDiscardFavoriteDoctor = FavoritesDoctorsRepository.discardFavoriteDoctor$;
}

export class SearchDoctorsUseCase {
  invokeSearchDoctors = SearchDoctorsRepository.getDoctors$;
  invokePutDoctorRating = (secuenciaCalificacion: number, body: DoctorRating) =>
    SearchDoctorsRepository.putDoctorRating$(body, { secuenciaCalificacion });
}

export class SpecialtiesDoctorsUseCase {
  invokeSpecialtiesDoctors = SpecialtiesDoctorsRepository.getSpecialtiesDoctors$;
}

export const FavoritesDoctorsUseCaseSingleton = {
  getInstanceFavoritesDoctorsUseCase: once(() => new FavoritesDoctorsUseCase()),
};
export const SearchDoctorsUseCaseSingleton = {
  getInstanceSearchDoctorsUseCase: once(() => new SearchDoctorsUseCase()),
};
export const SpecialtiesDoctorsUseCaseSingleton = {
  getInstanceSpecialtiesDoctorsUseCase: once(() => new SpecialtiesDoctorsUseCase()),
};

export const services = {
  favoritesDoctorsInService: FavoritesDoctorsUseCaseSingleton.getInstanceFavoritesDoctorsUseCase,
  searchDoctorsInService: SearchDoctorsUseCaseSingleton.getInstanceSearchDoctorsUseCase,
  specialtiesDoctorsInService: SpecialtiesDoctorsUseCaseSingleton.getInstanceSpecialtiesDoctorsUseCase,
};
