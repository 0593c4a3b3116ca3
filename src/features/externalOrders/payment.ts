import type { LaboratoryOrder, PreTransactionBody } from '@/features/payments/data/records';
import type { ExternalOrderRecord } from './data/records';

/** The pre-transaction of an order that is paid from the list. */
export const paymentBody = (order: ExternalOrderRecord, idPaciente: string | number): PreTransactionBody => {
  const { codigoSolicitud } = order;
  const request = { tipoSolicitud: 'LAB', codigoConvenio: '', codigoSolicitud, secuenciaAfiliado: 0 } as const;
  return order.aplicoDomicilio === 'N'
    ? { idPaciente, tipoServicio: 'ORDEN', ...request, listaOrdenes: order.pacientes?.[0]?.examenes ?? [] }
    : { idPaciente, tipoServicio: 'DOMICILIO', ...request };
};

/** The pre-transaction of a visit that has just been reserved. */
export const visitPaymentBody = (order: ExternalOrderRecord, idPaciente: string | number): PreTransactionBody => ({
  idPaciente,
  codigoPreTransaccion: order.codigoPreTransaccion,
  tipoServicio: 'DOMICILIO',
  tipoSolicitud: 'LAB',
  codigoConvenio: '',
  codigoSolicitud: order.codigoSolicitud,
  secuenciaAfiliado: '',
});

/** The order's exams as the payment lists them. */
export const breakdownOf = ({ nombrePaciente, detalleExamenes }: ExternalOrderRecord): LaboratoryOrder => ({
  nombrePaciente,
  listaOrdenesDetalle: detalleExamenes
    ?.flatMap((patient) => patient.detalleExamenes ?? [])
    .map((exam) => ({
      nombrePrestacion: exam.nombreExamen,
      subtotal: exam.valorVenta,
      cubreEmpresa: exam.valorCubreEmpresa,
      montoIva: exam.iva,
      total: exam.valorPaciente,
    })),
});
