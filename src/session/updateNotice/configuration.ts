import * as v from 'valibot';
import { getDataConfiguration } from '@/core/calls';
import { dataOfReply, list, number, text } from '@/core/schema';

/** Texts and pictures that the network sets for its screens. */
export const configurationSchema = v.object({
  pantallas: list(
    v.object({
      configuraciones: list(v.object({ nombreTipoObjeto: text, numeroTipoObjeto: number, valor: text })),
    }),
  ),
});
export type Configuration = v.InferOutput<typeof configurationSchema>;

export const loadConfiguration = async (screen: Parameters<typeof getDataConfiguration>[0]) =>
  dataOfReply(configurationSchema, await getDataConfiguration(screen));
