import { RequestError } from '@/core/answer';
import { Constant } from '@/core/settings';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { CurrentTreatmentId, MytreatmentCurrentHeader } from '@/store/treatments/actions';
import type { MyTreatment, TreatmentHeader } from './data/records';

/** Opens the detail of a treatment; its header is shown while the rest loads. */
export const openTreatment = (treatment: TreatmentHeader & Pick<MyTreatment, 'codigoTratamiento'>) => {
  reduxState.dispatch(MytreatmentCurrentHeader(treatment));
  reduxState.dispatch(CurrentTreatmentId(treatment.codigoTratamiento ?? 0));
  navigation.navigate('MyTreatmentContentScreen');
};

/** Opens the purchase of the treatment that a notification promotes, with the home beneath it. Throws without a code. */
export const openTreatmentPayment = (promoted: { codigoTratamiento?: number | null }) => {
  if (!promoted.codigoTratamiento) throw new RequestError(Constant.messageParameterError);
  reduxState.dispatch(CurrentTreatmentId(promoted.codigoTratamiento));
  navigation.resetRoot({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'TreatmentPaymentScreen' }] });
};
