import { noConnection, RequestError } from '@/core/answer';
import type { ConfigurationsParams, ScreenContent } from '@/core/configuration';

/** The texts and pictures that the network has set for a screen; null when it has set none. */
export const loadConfiguration = async (params: ConfigurationsParams) => {
  const { getScreenContent } = await import('@/core/configuration').catch(() => {
    throw new RequestError(noConnection);
  });
  return getScreenContent(params);
};

/** The value of one object of the first screen, such as "TITLE" 1; empty when there is none. */
export const getValueConfiguration = (
  configuration: Partial<ScreenContent> | null | undefined,
  name: 'TITLE' | 'MESSAGE' | 'IMAGE' | 'BUTTON',
  number = 1,
) =>
  configuration?.pantallas?.[0]?.configuraciones?.find(
    ({ nombreTipoObjeto, numeroTipoObjeto }) => nombreTipoObjeto === name && numeroTipoObjeto === number,
  )?.valor ?? '';
