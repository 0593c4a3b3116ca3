import { capitalizeWords } from '@/core/texts';
import type { Medicine } from './data/records';

/** The directions stay as the doctor wrote them: their letters and signs are doses. */
export const reminderOf = (
  { denominacion, cantidad, formaFarmaceutica, indicaciones }: Medicine,
  untitled: string,
) => ({
  title: denominacion || untitled,
  notes: `${cantidad ?? 0} ${capitalizeWords(formaFarmaceutica)} - ${indicaciones ?? ''}`,
});
