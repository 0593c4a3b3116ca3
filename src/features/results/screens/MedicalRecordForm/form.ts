import { readDay } from '@/core/dates';
import { failed, type Problem } from '@/ui/inputs/checks';
import { incompleteRequest } from '../../data/records';

export const longestReason = 300;

export const emptyForm = { fechaDesde: '', fechaHasta: '', motivo: '', acceptsTerms: false };
export type Form = typeof emptyForm;

/** The first thing that keeps the request from being sent, with every field that it concerns. */
export const problemsOf = ({ fechaDesde, fechaHasta, motivo, acceptsTerms }: Form): Problem<keyof Form>[] => {
  const [first, last] = [readDay(fechaDesde), readDay(fechaHasta)];
  const empty = failed([
    ['fechaDesde', !first && incompleteRequest],
    ['fechaHasta', !last && incompleteRequest],
    ['motivo', !motivo && incompleteRequest],
  ]);
  if (empty.length) return empty;
  if (last?.isBefore(first)) return [['fechaHasta', 'La fecha "Hasta" no puede ser anterior a la fecha "Desde".']];
  return acceptsTerms ? [] : [['acceptsTerms', 'Por favor, acepta los términos y condiciones.']];
};
