import { reduxState } from '@/store/access';
import { saveSuccessData } from '@/store/payments/actions';
import { request } from '@/store/request';
import { CurrentTreatmentId, MyTreatmentDetailsById } from '@/store/treatments/actions';
import { selectTreatmentTherapies, setSizeTheapiesSelected } from '@/store/treatments/multipleTherapies';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  MyTreatmentContentScreen: () => void reduxState.dispatch(CurrentTreatmentId(701)),
  TreatmentPaymentScreen: () => void reduxState.dispatch(CurrentTreatmentId(701)),
  DentalTreatmentDetailScreen: async () => {
    const { pendientes, datosConvenio } = await request(MyTreatmentDetailsById(705));
    return { treatmentDetails: pendientes[0]!, datosConvenio };
  },
  MultipleTherapies: async () => {
    const { pendientes, datosConvenio } = await request(MyTreatmentDetailsById(702));
    reduxState.dispatch(selectTreatmentTherapies({ ...pendientes[0], datosConvenio }));
  },
  MultipleTherapiesProgressScreen: () => void reduxState.dispatch(setSizeTheapiesSelected(3)),
  MultiTherapyScreen: () => void reduxState.dispatch(saveSuccessData({ typeCite: 'MultipleTherapy', message: '' })),
};
