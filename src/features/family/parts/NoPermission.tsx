import { EmptyState } from '@/ui/frames/EmptyState';
import { Bold, Txt } from '@/ui/text/Txt';

/** Stands in for a relative's records. Only for an answer whose `tienePermisoAdmin` is false, never for a failure. */
export const NoPermission = () => (
  <EmptyState drawing="NoAdminPermission" title="No tienes permisos de administrador">
    <Txt tone="neutral" center>
      Pídele a esta persona que te otorgue los permisos en la sección <Bold>Familia y amigos.</Bold>
    </Txt>
  </EmptyState>
);
