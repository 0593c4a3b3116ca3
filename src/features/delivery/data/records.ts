import * as v from 'valibot';
import { RequestError } from '@/core/answer';
import { forData } from '@/core/requests';
import {
  envelope,
  flag,
  list,
  neededNumber,
  neededText,
  number,
  object,
  reader,
  text,
  textOrEmpty,
} from '@/core/schema';

const patient = {
  tipoIdentificacionPaciente: neededNumber,
  identificacionPaciente: neededText,
  nombrePaciente: neededText,
  direccion: neededText,
};

export const PostParamsDeliveryPharmacySchema = object({
  ...patient,
  mail: neededText,
  telefono: neededText,
  origenInvocacion: neededText,
});
export type PostParamsDeliveryPharmacy = v.InferOutput<typeof PostParamsDeliveryPharmacySchema>;

export const PostParamsDeliveryLaboratorySchema = object({
  ...patient,
  mail: textOrEmpty,
  telefono: neededText,
  origenInvocacion: text,
  referencia: text,
  codigoCiudad: number,
  latitud: neededNumber,
  longitud: neededNumber,
  esDomicilio: flag,
});
export type PostParamsDeliveryLaboratory = v.InferOutput<typeof PostParamsDeliveryLaboratorySchema>;

/** A request that lacks something is not sent. */
export const checked = <S extends v.GenericSchema>(schema: S, request: unknown): v.InferOutput<S> => {
  const { success, output, issues } = v.safeParse(schema, request);
  if (success) return output;
  throw new RequestError(
    issues.some((issue) => v.getDotPath(issue) === 'mail')
      ? 'El paciente no tiene un correo electrónico registrado. Haz la solicitud a nombre de otra persona de tu grupo.'
      : 'faltan datos por completar',
  );
};

export const PostParamsDeliveryPharmacyToDto = (request: PostParamsDeliveryPharmacy) =>
  checked(PostParamsDeliveryPharmacySchema, request);

export const PostParamsDeliveryLaboratoryToDto = (request: PostParamsDeliveryLaboratory) => {
  const fields = Object.entries(checked(PostParamsDeliveryLaboratorySchema, request));
  return forData(Object.fromEntries(fields.map(([name, value]) => [name, value ?? ''])));
};

export const DeliveryPayloadSchema = envelope(text);
export const DtoToDeliveryPayload = reader(DeliveryPayloadSchema);

export const CitiesSchema = object({ secuencialCiudad: number, nombreCiudad: text });
export type DeliveryCity = v.InferOutput<typeof CitiesSchema>;
export const DeliveryCitiesPayloadSchema = envelope(list(CitiesSchema));
export const DtoToDeliveryCitiesPayload = reader(DeliveryCitiesPayloadSchema);

/** How to prepare for some exams of a home visit. */
export const DeliveryPreviousPreparationSchema = object({
  secuencialPreparacion: number,
  nombrePreparacion: text,
  examenes: text,
  preparacionPrevia: list(neededText),
});
export type DeliveryPreviousPreparation = v.InferOutput<typeof DeliveryPreviousPreparationSchema>;
export const DeliveryPreviousPreparationPayloadSchema = envelope(list(DeliveryPreviousPreparationSchema));
export const DtoToDeliveryPreviousPreparationPayload = reader(DeliveryPreviousPreparationPayloadSchema);
