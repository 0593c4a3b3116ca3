import { noConnection, type RequestError } from '@/core/answer';
import { digitalApi, timeIsUp } from '@/core/http';
import { filled, type QueryParams, queryOf } from '@/core/query';
import { files } from './files';

type Refusal = { path?: undefined; status: number; data: ''; error: string };
/** The `path` of the file, or a `status` and the words for what went wrong. */
export type Saved = { path: string; status?: undefined; error?: undefined } | Refusal;

/** Saves one kind of document: by its path, its query (see `queryOf`) and the name of its file. Never fails. */
export const saver =
  <Line extends string, Name extends string>(path: string, line: Line, name: Name) =>
  async (record: QueryParams<Line, Name>): Promise<Saved> => {
    const address = `${digitalApi.base}${path}?${queryOf(line, record)}`;
    try {
      return { path: await files.savePdf(address, `${filled(name, record)}.pdf`) };
    } catch (error) {
      await new Promise((done) => setTimeout(done, 100)); // else the spinner only twitches when it fails at once
      const { message, answer } = error as RequestError;
      if ([noConnection, timeIsUp].includes(message)) return { status: 503, data: '', error: message };
      return { status: 400, data: '', error: answer?.message || 'Ocurrió un error inesperado' };
    }
  };

/** The result of an exam. The servers want the order's code under two names. */
export const getPdfDocument = saver(
  '/examenes/archivoresultado',
  'canalOrigen==APP_QTA codigoOrdenApoyo numeroOrden:codigoOrdenApoyo tipo',
  'reporTratamiento_{codigoOrdenApoyo}',
);
export const getPdfDocumentOrden = saver(
  '/hc/archivos/generarDocumento',
  'secuenciaReceta secuenciaAtencion numeroOrden tipoServicio numeroTransaccion?',
  '{tipoServicio}_{nameDoc}',
);
export const getPdfPrescription = saver(
  '/hc/archivos/generarDocumento',
  'secuenciaAtencion canalOrigen==APP_QTA secuenciaReceta tipoServicio==RECETA',
  'receta_{secuenciaReceta}',
);
/** Any document of an attention, by its type. */
export const getPdfOfAttention = saver(
  '/hc/archivos/generarDocumento',
  'secuenciaReceta secuenciaAtencion tipoServicio numeroOrden modalidad numeroTransaccion tipoCertificado',
  '{tipoServicio}_{secuenciaAtencion}',
);

const getReport = saver(
  '/hc/archivos/reporteAcumulativoAtencion',
  'secuenciaAtencion',
  'Tratamiento_#{secuenciaAtencion}',
);
const noViewer = 'No se pudo abrir el archivo. Asegúrate de tener una aplicación de visor de PDF instalada.';
/** Saves the report of a whole treatment and opens it. An error beside the status 200 says that no viewer did. */
export const getTreatmentPdf = async (secuenciaAtencion: number) => {
  const { path, ...refusal } = await getReport({ secuenciaAtencion });
  if (!path) return refusal as Refusal;
  const error = await files.open(path).then(
    () => '',
    () => noViewer,
  );
  return { status: 200, data: path, error };
};
