import type { DetailTreatmentPerformed } from '@/features/prescriptions/data/records';
import type { OrderLine } from './data/records';

const isPrescription = (line: OrderLine) => line.tipoServicio === 'FARMACIA';

/** What the PDF of a line is asked with, and the name of its file. */
export const documentOf = (line: OrderLine) => {
  const secuenciaReceta = isPrescription(line) ? line.secuenciaReceta : null;
  return {
    secuenciaReceta,
    secuenciaAtencion: line.secuenciaAtencion,
    numeroOrden: line.idOrden,
    tipoServicio: isPrescription(line) ? 'RECETA' : 'ORDEN',
    nameDoc: line.idOrden ?? secuenciaReceta,
  };
};

export const doneRecordOf = (line: OrderLine, usuario: number, fechaRealizado: string): DetailTreatmentPerformed => {
  const { codigoTratamiento, lineaDetalleTratamiento, secuenciaReceta, codigoEmpresa } = line;
  return {
    codigoTratamiento,
    lineaDetalleTratamiento,
    origenTransaccion: line.tipoServicio,
    ...(isPrescription(line)
      ? { recetas: [{ secuenciaReceta, esCompraExterna: true, fechaRealizado }] }
      : {
          ordenes: [{ codigoEmpresa, numeroOrden: line.idOrden, lineaDetalle: line.lineaDetalleOrden, fechaRealizado }],
        }),
    usuario,
    fechaRealizado,
  };
};
