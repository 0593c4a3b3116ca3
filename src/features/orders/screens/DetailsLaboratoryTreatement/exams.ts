import { rounded } from '@/core/amounts';
import type { LaboratoryExam, LaboratoryOrderDetail } from '../../data/records';

type Taxed = 'montoGrabaIva' | 'montoIva';
type Exam = Pick<LaboratoryExam, Taxed | 'total'>;
type Order = Pick<LaboratoryOrderDetail, Taxed | 'montoNoGrabaIva' | 'precioCanalVirtual'> & {
  listaOrdenesDetalle: Exam[] | null;
};

export const isPayable = (exam: Pick<LaboratoryExam, 'permitePago'>) => exam.permitePago === 'S';

/** A whole order has its own amounts; a part of it costs what its exams add up to. */
export const amountsOf = (order: Order, ticked: Exam[]) => {
  const sum = (amount: (exam: Exam) => number | null) =>
    rounded(ticked.reduce((total, exam) => total + (amount(exam) ?? 0), 0));

  if (ticked.length === order.listaOrdenesDetalle?.length && order.precioCanalVirtual) {
    return {
      subtotal: rounded((order.montoGrabaIva ?? 0) + (order.montoNoGrabaIva ?? 0)),
      iva: order.montoIva ?? 0,
      total: order.precioCanalVirtual,
    };
  }
  return {
    subtotal: sum((exam) => exam.montoGrabaIva || exam.total),
    iva: sum((exam) => exam.montoIva),
    total: sum((exam) => exam.total),
  };
};
