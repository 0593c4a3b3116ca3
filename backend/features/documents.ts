import { type Endpoints, refuse } from '../server/api';
import { pdf } from '../world/pdf';

const titles: Record<string, string> = {
  ORDEN: 'Orden médica',
  RECETA: 'Receta médica',
  CERTIFICADO: 'Certificado médico',
};

export const documents = {
  'GET hc/archivos/generarDocumento': (_, { query }) => {
    const { tipoServicio = '', secuenciaAtencion, secuenciaReceta, numeroOrden } = query;
    if (!secuenciaAtencion && !secuenciaReceta && !numeroOrden) refuse(404, 'No encontramos el documento.');
    return pdf({
      title: titles[tipoServicio] ?? 'Documento de tu atención',
      fields: [
        ['Atención', secuenciaAtencion],
        ['Orden', numeroOrden],
        ['Receta', secuenciaReceta],
      ],
    });
  },
  'GET hc/archivos/reporteAcumulativoAtencion': (_, { query: { secuenciaAtencion } }) => {
    if (!Number(secuenciaAtencion)) refuse(404, 'No encontramos el documento.');
    return pdf({ title: 'Informe del tratamiento', fields: [['Atención', secuenciaAtencion]] });
  },
} satisfies Endpoints;
