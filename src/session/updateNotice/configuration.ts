import * as v from 'valibot';
import { list, number, text } from '@/core/schema';

/** Texts and pictures that the network sets for its screens. */
export const configurationSchema = v.object({
  pantallas: list(
    v.object({
      configuraciones: list(v.object({ nombreTipoObjeto: text, numeroTipoObjeto: number, valor: text })),
    }),
  ),
});
export type Configuration = v.InferOutput<typeof configurationSchema>;

/** The value of one object of the first screen, such as "TITLE" 1; empty when there is none. */
export const getValueConfiguration = (configuration: Partial<Configuration>, name: string, place: number) =>
  configuration.pantallas?.[0]?.configuraciones?.find(
    ({ nombreTipoObjeto, numeroTipoObjeto }) => nombreTipoObjeto === name && numeroTipoObjeto === place,
  )?.valor ?? '';
