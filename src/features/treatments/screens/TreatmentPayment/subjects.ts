import { subjectOf } from '@/store/payments/charges';
import type { TreatmentDetails } from '../../data/records';

/** What buying a treatment may pay for. Each of its lines can also be paid alone, from other screens. */
export const subjectsOfTreatment = (id: number, pending: TreatmentDetails[]) => [
  ...subjectOf.treatment(id),
  ...pending
    .filter(({ esPagada }) => esPagada !== 'S')
    .flatMap(({ idOrden, lineaDetalleOrden, detallesServicios, detalleLaboratorio }) => [
      ...subjectOf.line(idOrden, lineaDetalleOrden),
      ...(detallesServicios ?? []).flatMap((one) => subjectOf.line(one.numeroOrden, one.lineaDetalleOrden)),
      ...(detalleLaboratorio?.listaOrdenesDetalle ?? []).flatMap((one) =>
        subjectOf.line(one.numeroOrden, one.lineaDetalle),
      ),
    ]),
];
