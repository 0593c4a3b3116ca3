import { reduxState } from '@/store/access';
import { Laboratory } from '@/store/orders/lists';
import { saveTreatment } from '@/store/payments/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  DetailsLaboratoryTreatement: async () => {
    const params = Laboratory.selectGetTreatmentPendingParams(reduxState.getState());
    const page = await request(Laboratory.getPendingTreatmentsByServices({ ...params, idPaciente: 1001, page: 1 }));
    const { detallesTratamiento, datosConvenio } = page!.items.find((one) => one.codigoTratamiento === 701)!;
    reduxState.dispatch(saveTreatment(detallesTratamiento![0]!, datosConvenio));
    return undefined;
  },
};
