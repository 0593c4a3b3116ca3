import { Loader } from '@/ui/loaders/Loader';

/** Stands in for a relative's records. Only for an answer whose `tienePermisoAdmin` is false, never for a failure. */
export const NoPermission = () => (
  <Loader
    noFounData
    isFamily
    title="No tienes permisos de administrador"
    subTitle="Pídele a esta persona que te otorgue los permisos en la sección Familia y amigos."
  />
);
