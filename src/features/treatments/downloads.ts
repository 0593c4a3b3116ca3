import { saver } from '@/platform/documents';

// These differ from the downloads of `platform/documents` in the order of their queries or the names of their files.

export const getPdfDocumentReport = saver(
  '/hc/archivos/reporteAcumulativoAtencion',
  'secuenciaAtencion',
  'reporTratamiento_{secuenciaAtencion}',
);
export const getPdfResultsExams = saver(
  '/examenes/archivoresultado',
  'codigoOrdenApoyo numeroOrden tipo canalOrigen==APP_QTA',
  'reporTratamiento_{codigoOrdenApoyo}',
);
export const getPdfDocumentOrden = saver(
  '/hc/archivos/generarDocumento',
  'secuenciaReceta secuenciaAtencion tipoServicio numeroOrden',
  '{tipoServicio}_{nameDoc}',
);
