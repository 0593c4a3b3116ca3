import { get, post } from '@/core/endpoint';
import { digitalApi } from '@/core/http';
import { forData } from '@/core/requests';
import { lenient, lenientReader, list, OutcomeSchema, reader } from '@/core/schema';
import { Constant } from '@/core/settings';
import { CitiesSchema, DeliveryPreviousPreparationSchema } from '@/features/delivery/data/records';
import {
  AvailabilitySchema,
  CoverageSchema,
  type ExternalOrderFields,
  ExternalOrderSchema,
  GeocodingSchema,
  ReservationSchema,
} from './records';

const getOrders = get(
  'domicilio/laboratorio/listaSolicitudes',
  'codigoUsuario tipoIdentificacion numeroIdentificacion esExterna==S',
  lenientReader(list(ExternalOrderSchema)),
);
export const getExternalOrdenNew = (query: {
  codigoUsuario: string;
  tipoIdentificacion: string | number;
  numeroIdentificacion: string;
}) => getOrders({ ...query, numeroIdentificacion: query.numeroIdentificacion.toUpperCase() });

const postOrder = post('domicilio/laboratorio/solicitud', '', reader(OutcomeSchema), {
  channel: false,
});
/** Each file is sent under its own name and type. */
export const registerExternalOrdenNew = (fields: ExternalOrderFields, files: Blob[]) => {
  const form = forData(fields);
  for (const file of files) form.append('file', file);
  return postOrder(form);
};

export const getAvailableCoverageLAboratoryNew = get(
  'domicilio/laboratorio/coberturaServicio',
  'latitud longitud',
  lenientReader(CoverageSchema),
);

export const getCityLaboratoryNew = get('domicilio/laboratorio/ciudades', '', lenientReader(list(CitiesSchema)));
export const getPreviousPreparationNew = get(
  'domicilio/laboratorio/preparacionPrevia',
  'codigoSolicitud',
  lenientReader(list(DeliveryPreviousPreparationSchema)),
);

export const getAvailabilityDateLaboratoryNew = get(
  'domicilio/laboratorio/disponibilidad',
  'latitud longitud codigoSolicitud fecha codigoZona',
  lenientReader(AvailabilitySchema),
);

export const createReservaLaboratoryNew = post('domicilio/laboratorio/reserva', '', lenientReader(ReservationSchema), {
  channel: false,
});

/** Where an address in Ecuador lies; null when the map service doesn't know it. */
export const geocode = async (address: string) => {
  const query = `address=${encodeURIComponent(`${address} Ecuador`)}&key=${Constant.mapsApiKey}`;
  const { data } = await digitalApi.get(`${Constant.mapsApi}/geocode/json?${query}`);
  const { status, results } = reader(lenient(GeocodingSchema))(data);
  const location = status === 'OK' && results?.[0]?.geometry.location;
  return location ? { latitude: location.lat, longitude: location.lng } : null;
};
