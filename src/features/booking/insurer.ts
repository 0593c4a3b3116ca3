import { reduxState } from '@/store/access';
import { postValidationConvention } from '@/store/appointments/actions';
import { SetAfterScreenInsurer } from '@/store/booking/actions';
import { request } from '@/store/request';
import type { Code, Convention, SpecialtyList } from './data/records';
import { bookingPatient } from './source';

/** Asks the insurer whether it wants to know if the appointment is a pregnancy control. */
export const insurerValidation = (convention: Convention, specialty: SpecialtyList, idPaciente: Code) =>
  postValidationConvention({
    idCliente: convention.idCliente ?? '',
    codigoEspecialidad: specialty.codigoEspecialidad ?? 0,
    codigoTipoAtencion: specialty.codigoTipoAtencion ?? '',
    idPaciente: Number(idPaciente),
  });

/** After `chooseWithoutForm`: the next screen, which is the insurer's question when it has one. */
export const checkInsurer = async () => {
  const state = reduxState.getState();
  const { currentConvention: convention, currentSpecialtyList: specialty } = state.scheduling;
  if (!specialty || convention?.aplicaVerificacionConvenio !== 'S') return 'ChooseDoctor';
  const insurer = await request(insurerValidation(convention, specialty, bookingPatient(state).numeroPaciente));
  if (!insurer?.requiereControlEmbarazo) return 'ChooseDoctor';
  reduxState.dispatch(SetAfterScreenInsurer('HISTORY'));
  return 'InsurerInformation';
};
