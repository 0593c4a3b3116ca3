import * as v from 'valibot';
import { envelope, list, reader, text } from '@/core/schema';
import { CentersSchema } from '@/features/booking/data/records';

/** `cercanos` is "S" for the centres near the position, "N" for all. */
export type LocationsParams = { cercanos: string; longitudUbicacion: number; latitudUbicacion: number };

/** A centre without picture or coordinates still has its row. */
const MapCentreSchema = v.object({
  ...CentersSchema.entries,
  nombre_foto: text,
  direccion: text,
  latitud: text,
  longitud: text,
});
export type MapCentre = v.InferOutput<typeof MapCentreSchema>;
export const DtoToMapCentresPayload = reader(envelope(list(MapCentreSchema)));
