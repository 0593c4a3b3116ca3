import * as v from 'valibot';
import type { Answer } from '@/core/answer';
import {
  envelope,
  flag,
  list,
  neededFlag,
  neededNumber,
  neededText,
  number,
  object,
  optional,
  reader,
  text,
  unchecked,
  writer,
} from '@/core/schema';

/** What the user signs in with. `password` is the SHA-1 digest of what was typed, never the password itself. */
export const CredentialsSchema = object({ identificacion: neededText, password: neededText });
export type Credentials = v.InferOutput<typeof CredentialsSchema>;
export const CredentialsToDto = writer(CredentialsSchema);

export const CodeResetSchema = object({
  tipoIdentificacion: neededNumber,
  numeroIdentificacion: neededText,
  canalOrigenDigital: neededText,
});
export type CodeReset = v.InferOutput<typeof CodeResetSchema>;
export const CodeResetToDto = writer(CodeResetSchema);

export const NewPassSchema = object({
  codigoUsuario: neededText,
  nuevaClave: neededText,
  codigoAutorizacion: neededText,
  canalOrigenDigital: neededText,
});
export type NewPass = v.InferOutput<typeof NewPassSchema>;
export const NewPassToDto = writer(NewPassSchema);

export type GetVersionControlParams = { codigoUsuario: string; plataforma: string; version: string };
export type PutUpdateTourVersionParams = GetVersionControlParams & {
  idActualizacion: number | null;
  esOmitido: string;
};

export const UserAccountDetailsSchema = object({
  idUsuario: text,
  nombre: text,
  primerNombre: text,
  segundoNombre: text,
  primerApellido: text,
  segundoApellido: text,
  codigoTipoIdentificacion: number,
  numeroIdentificacion: text,
  /** Null for an account that needs no activation. */
  codigoActivacion: number,
  mail: text,
  edad: text,
  sexo: text,
  telefonoMovil: text,
  telefonoFijo: text,
  fotoPerfil: text,
  codigoPais: number,
  codigoProvincia: number,
  codigoRegion: number,
  codigoCiudad: number,
  fechaNacimiento: text,
  direccionDomicilio: text,
  latitudDomicilio: text,
  longitudDomicilio: text,
  codigoEstadoCivil: number,
  tokenPush: text,
  deviceID: text,
  numeroPaciente: text,
  clave: text,
  cuentaActiva: text,
});
export type UserAccountDetails = v.InferOutput<typeof UserAccountDetailsSchema>;
export const UserAccountPayloadSchema = envelope(optional(UserAccountDetailsSchema));
export type UserAccountPayload = Answer<UserAccountDetails | null>;
export const DtoToUserAccountDetails = reader(UserAccountPayloadSchema);

export const CodeDetailsSchema = envelope(unchecked(text)); // only the outcome counts, whatever the data are
export type CodeDetails = Answer<string | null>;
export const DtoToCodeDetails = reader(CodeDetailsSchema);

export const VersionControlSchema = object({
  loginActivo: neededText,
  esVersionCorrecta: neededText,
  mensajeVersion: text,
  version: text,
  nemonicoTour: number,
  tieneTourPendiente: neededText,
  idActualizacion: number,
  /** Follows one use of the app through the servers; most later requests carry it. */
  codigoRastreo: text,
  mostrarAgendaIA: text,
  requiereCalificaTienda: v.optional(neededFlag, false),
});
export type VersionControl = v.InferOutput<typeof VersionControlSchema>;
export const VersionControlPayloadSchema = envelope(VersionControlSchema);
export type VersionControlPayload = Answer<VersionControl>;
export const DtoToVersionControlPayload = reader(VersionControlPayloadSchema);

export type RegisterAccount = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  primerApellido: string;
  segundoApellido: string;
  primerNombre: string;
  mail: string;
  fechaNacimiento: string;
  genero: string;
  telfMovil: string;
  codigoEstadoCivil: number | null;
  codPais: number;
  codigoProv: number | '';
  codigoCiudad: number | '';
  /** As the user typed it: the servers make the digest. */
  pass: string;
  canalOrigenDigital: string;
};
export type AccountActivation = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  codigoActivacion: number;
  canalOrigenDigital?: string;
};
export type RequestResendActivationCode = CodeReset;

export const CountryDetailsSchema = object({
  codigoPais: neededNumber,
  nombrePais: neededText,
  nacionalidad: text,
  esDefault: flag,
  codigoISO: text,
});
export type CountryDetails = v.InferOutput<typeof CountryDetailsSchema>;
export const CountryPayloadSchema = envelope(list(CountryDetailsSchema));
export const DtoToCountryDetails = reader(CountryPayloadSchema);

export const ProvinceDetailsSchema = object({
  codigoPais: neededNumber,
  codigoProvincia: neededNumber,
  codigoRegion: number,
  nombreProvincia: neededText,
});
export type ProvinceDetails = v.InferOutput<typeof ProvinceDetailsSchema>;
export const ProvincePayloadSchema = envelope(list(ProvinceDetailsSchema));
export const DtoToProvinceDetails = reader(ProvincePayloadSchema);

export const CityDetailsSchema = object({
  codigoPais: neededNumber,
  codigoProvincia: neededNumber,
  codigoRegion: number,
  codigoCiudad: neededNumber,
  nombreCiudad: neededText,
});
export type CityDetails = v.InferOutput<typeof CityDetailsSchema>;
export const CityPayloadSchema = envelope(list(CityDetailsSchema));
export const DtoToCityDetails = reader(CityPayloadSchema);
