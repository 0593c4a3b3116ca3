import * as v from 'valibot';
import { RequestError } from '@/core/answer';
import {
  envelope,
  lenientReader,
  list,
  neededFlag,
  neededNumber,
  neededText,
  number,
  OutcomeSchema,
  object,
  reader,
  text,
  textIfSent,
  unchecked,
} from '@/core/schema';

/** Whose doctors are asked for: the signed-in user. */
export type DoctorsUser = { identificacion: string };

/** A doctor who has attended the user, in one specialty and at one centre. */
export const DoctorsScheme = object({
  codigoProfesional: text,
  primerApellido: text,
  segundoApellido: text,
  primerNombre: text,
  segundoNombre: text,
  secuenciaPersonal: text,
  codigoEspecialidad: text,
  nombreEspecialidad: text,
  imagen: text,
  codigoSucursal: text,
  codigoEmpresa: text,
  /** "N" is in person, anything else virtual. */
  esOnline: text,
  nombreSucursal: text,
  /** The key by which a favourite is discarded. */
  secuencia: text,
});
export type DoctorProfile = v.InferOutput<typeof DoctorsScheme>;
export const SearchDoctorsPayloadScheme = envelope(v.array(DoctorsScheme));
export const DtoToDoctorsPayload = reader(SearchDoctorsPayloadScheme);

export const FavoriteDoctorScheme = object({
  ...DoctorsScheme.entries,
  codigoPrestacion: number,
  codigoServicio: number,
  /** The doctor's next free day, as the patient reads it. */
  dia: unchecked(text),
  idCiudad: unchecked(text),
  codigoConvenio: textIfSent,
});
export type FavoriteDoctor = v.InferOutput<typeof FavoriteDoctorScheme>;
export const FavoriteDoctorPayloadScheme = envelope(list(FavoriteDoctorScheme));
export const DtoToFavoriteDoctorPayload = reader(FavoriteDoctorPayloadScheme);

export const PostFavoriteDoctorScheme = object({
  codigoEspecialidad: neededText,
  codigoProfesional: neededText,
  nombreDoctor: neededText,
  nombreEspecialidad: neededText,
  secuenciaPersonal: neededText,
  imagen: text,
  codigoSucursal: neededText,
  codigoEmpresa: neededText,
  esOnline: neededText,
});
/** As a doctor's record fills it; one that lacks a needed field is not sent. */
export type PostFavoriteDoctorBody = Record<keyof typeof PostFavoriteDoctorScheme.entries, string | null>;
export const DtoToPostFavoriteDoctor = (body: PostFavoriteDoctorBody) => {
  const { success, output } = v.safeParse(PostFavoriteDoctorScheme, body);
  if (success) return output;
  throw new RequestError('No podemos agregar a este doctor a tus favoritos porque sus datos están incompletos.');
};

/** The answer to a change, of which only the outcome counts. */
export const PostFavoriteDoctorPayloadScheme = OutcomeSchema;
export const DtoToPostFavoriteDoctorPayload = reader(PostFavoriteDoctorPayloadScheme);

/** A specialty at one centre. */
export const SpecialtiesDoctorsScheme = object({
  codigoEspecialidad: neededNumber,
  nombreEspecialidad: neededText,
  codigoEmpresa: neededNumber,
  esOnline: neededFlag,
  nombreSucursal: neededText,
  codigoSucursal: number,
});
export type SpecialtyProfile = v.InferOutput<typeof SpecialtiesDoctorsScheme>;
export const SpecialtiesDoctorsPayloadScheme = envelope(v.array(SpecialtiesDoctorsScheme));
export const DtoToSpecialtiesDoctorsPayload = reader(SpecialtiesDoctorsPayloadScheme);

/** What the specialty filter hands back to a list of doctors. Days are "dd/MM/yyyy" or empty. */
export type DoctorsFilter = { specialtyProfile: SpecialtyProfile | null; desde: string; hasta: string };

/** An appointment whose doctor the patient has not rated yet. */
export const PendingRatingScheme = object({
  secuenciaCalificacion: neededNumber,
  fotoProfesional: text,
  nombreCompletoProfesional: text,
  nombreEspecialidad: text,
  nombreSucursal: text,
  fechaReserva: text,
  horaReserva: text,
});
export type PendingRating = v.InferOutput<typeof PendingRatingScheme>;
export const DtoToPendingRatingsPayload = lenientReader(list(PendingRatingScheme));

export type DoctorRating = { observacion: string; puntaje: number; canalOrigen: string };
