import { chooseWithoutForm, startBooking } from '@/features/booking';
import { reduxState } from '@/store/access';
import { selectHimself } from '@/store/family/selectors';
import { saveCodigoReserva, saveHorary, saveSuccessData } from '@/store/payments/actions';
import type { Contexts } from '../context';

const chooseUrgentCare = () => {
  startBooking({ kind: 'new', patient: selectHimself(reduxState.getState()) });
  chooseWithoutForm({ specialty: { codigoEspecialidad: 4 }, centre: { codigoSucursal: 3 } });
  return undefined;
};

export const contexts: Contexts = {
  KYU: chooseUrgentCare,
  KYUSelectDisease: () => {
    reduxState.dispatch(saveHorary({ idIntervalo: '1', horaInicio: '10:00', day: '05/03/2024' }));
    return chooseUrgentCare();
  },
  KYUScheduled: () => {
    reduxState.dispatch(saveCodigoReserva(502));
    reduxState.dispatch(saveSuccessData({ typeCite: 'presential', message: '' }));
    return undefined;
  },
};
