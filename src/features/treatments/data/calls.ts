import { post } from '@/core/endpoint';
import { canalOrigen } from '@/core/http';
import { DtoToMyTreatmentServiceValuationPayload } from './records';

const valuate = post(
  'tratamientos/{idTratamiento}/valorizacion_servicio',
  '',
  DtoToMyTreatmentServiceValuationPayload,
  {
    channel: false,
  },
);

/** The valuation outside the store. Its body names the treatment too. */
export const getValuesTreatmentePromotion = (record: { codigoPreTransaccion: number | null; idTratamiento: number }) =>
  valuate({ ...record, canalOrigenDigital: canalOrigen }, record);
