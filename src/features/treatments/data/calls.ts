import { canalOrigen } from '@/core/http';
import { MyTreatmentsRepository } from './useCases';

/** The valuation outside the store. Its body names the treatment too. */
export const getValuesTreatmentePromotion = (record: { codigoPreTransaccion: number | null; idTratamiento: number }) =>
  MyTreatmentsRepository.getMyTreatmentServiceValuation$({ ...record, canalOrigenDigital: canalOrigen }, record);
