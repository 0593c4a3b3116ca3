import { useState } from 'react';
import { errorMessage } from '@/core/answer';
import { loadConfiguration } from '@/session/configuration';
import { useQuery } from '@/session/useQuery';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { isKnownServerError } from './charge';

/** The configured pictures of a result screen. The result stands without them, so only a refusal is told, in `dialog`. */
export function useResultConfiguration(codigoPantalla: number) {
  const [refusal, setRefusal] = useState('');
  const { data } = useQuery([codigoPantalla], () =>
    loadConfiguration({ codigoFlujoProceso: 2, codigoPantalla }).catch((error: unknown) => {
      if (isKnownServerError(error)) setRefusal(errorMessage(error));
      return null;
    }),
  );
  return { configuration: data, dialog: !!refusal && infoDialog(refusal, () => setRefusal('')) };
}
