import { readDay } from '@/core/dates';
import { incompleteRequest } from '../../data/records';

export const longestReason = 300;

export const emptyForm = { fechaDesde: '', fechaHasta: '', motivo: '', acceptsTerms: false };
export type Form = typeof emptyForm;

/** The first thing that keeps the request from being sent. */
export const warningOf = ({ fechaDesde, fechaHasta, motivo, acceptsTerms }: Form) => {
  const [first, last] = [readDay(fechaDesde), readDay(fechaHasta)];
  if (!first || !last || !motivo) return incompleteRequest;
  if (last.isBefore(first)) return 'La fecha "Hasta" no puede ser anterior a la fecha "Desde".';
  return acceptsTerms ? null : 'Por favor, acepta los términos y condiciones.';
};
