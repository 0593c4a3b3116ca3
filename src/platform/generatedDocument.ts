import { saver } from './documents';

/** Any document that the servers write for a visit, certificates too. */
export const getPdfDocument = saver(
  '/hc/archivos/generarDocumento',
  'secuenciaReceta secuenciaAtencion tipoServicio numeroOrden modalidad numeroTransaccion tipoCertificado',
  '{tipoServicio}_{secuenciaAtencion}',
);
