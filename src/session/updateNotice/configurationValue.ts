import type { Configuration } from './configuration';

/** The value of one object of the first screen, such as "TITLE" 1; empty when there is none. */
export const getValueConfiguration = (configuration: Partial<Configuration>, name: string, place: number) =>
  configuration.pantallas?.[0]?.configuraciones?.find(
    ({ nombreTipoObjeto, numeroTipoObjeto }) => nombreTipoObjeto === name && numeroTipoObjeto === place,
  )?.valor ?? '';
