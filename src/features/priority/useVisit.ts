import { bookingPatient, serviceOf } from '@/features/booking';
import { useSelector } from '@/store/hooks';
import { stable } from '@/store/stable';
import type { Visit } from './data/calls';

const selectVisit = stable((state): Visit => {
  const { numeroIdentificacion, tipoIdentificacion, numeroPaciente } = bookingPatient(state);
  const { currentSpecialtyList, currentMedicalCenter } = state.scheduling;
  const service = serviceOf(currentSpecialtyList, 'N');
  return {
    numeroIdentificacion,
    tipoIdentificacion,
    idPaciente: numeroPaciente,
    codigoEmpresa: state.ChoosePatient.updateConvenio.codigoEmpresa || 1,
    codigoSucursal: currentMedicalCenter?.codigoSucursal,
    codigoEspecialidad: currentSpecialtyList?.codigoEspecialidad ?? undefined,
    codigoServicio: service?.codigoServicio,
    codigoPrestacion: service?.codigoPrestacion,
    codigoRastreo: state.versionControl.codigoRastreo,
  };
});

/** The one source for the hours and for the reservation, so that both are for the same patient. */
export const useVisit = () => useSelector(selectVisit);

export const isComplete = (visit: Visit) => !!visit.codigoSucursal && !!visit.codigoEspecialidad;
