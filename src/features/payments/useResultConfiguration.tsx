import { useState } from 'react';
import { errorMessage } from '@/core/answer';
import { loadConfiguration } from '@/session/configuration';
import { useQuery } from '@/session/useQuery';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { isKnownServerError } from './charge';

/** The configured pictures of a result screen. The result stands without them, so `dialog` tells only a server's own error. */
export function useResultConfiguration(codigoPantalla: number) {
  const [error, setError] = useState('');
  const { data } = useQuery([codigoPantalla], () =>
    loadConfiguration({ codigoFlujoProceso: 2, codigoPantalla }).catch((failure: unknown) => {
      if (isKnownServerError(failure)) setError(errorMessage(failure));
      return null;
    }),
  );
  return { configuration: data, dialog: !!error && infoDialog(error, () => setError('')) };
}
