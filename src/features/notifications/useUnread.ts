import { dataOf } from '@/core/answer';
import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { getUnread } from './data/calls';

/** The number on the bell. When it can't be read again it stays as it was, without a word. */
export function useUnread() {
  const codigoUsuario = useSelector(selectUserId);
  const { data } = useQuery([codigoUsuario], async () => dataOf(await getUnread({ codigoUsuario })), {
    enabled: !!codigoUsuario,
    refetchOnFocus: true,
    quiet: true,
  });
  return data?.cantidadNotificaciones ?? 0;
}
