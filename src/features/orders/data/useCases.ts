import { get } from '@/core/endpoint';
import { once } from '@/core/once';
import { Constant } from '@/core/settings';
import { DtoToPhysicalTherapyPayload, type TreatmentsByServicesParams } from './records';

const getPage = get(
  'tratamientos/detallesPorServicio',
  'idPaciente estadoTratamiento fechaInicio% fechaFin% page perPage codigoEmpresa idPacienteFiltrar esDetalleRealizado esResumen cantidadDetalles tipoServicio tieneResultados plataforma version aplicaNuevoControl codigoRastreo? tipoFlujo?',
  DtoToPhysicalTherapyPayload,
);

export const PhysicalTherapyRepository = {
  getPhysicalTherapy$: (params: TreatmentsByServicesParams, codigoRastreo?: string | null, tipoFlujo?: string | null) =>
    getPage({ ...params, version: Constant.appVersion, codigoRastreo, tipoFlujo }),
};

/** Reads the orders of all kinds of service, not just therapies. */
export class PhysicalTherapyUseCase {
  invokePhysicalTherapy = PhysicalTherapyRepository.getPhysicalTherapy$;
}
export const PhysicalTherapyUseCaseSingleton = { getInstancePhysicalTherapy: once(() => new PhysicalTherapyUseCase()) };

export class AppointmentsTypeUseCase {
  invokeAppointmentsPending = PhysicalTherapyRepository.getPhysicalTherapy$;
  invokeAppointmentsRelease = PhysicalTherapyRepository.getPhysicalTherapy$;
}
export const AppointmentsTypeUseCaseSingleton = {
  getInstanceAppointmentsType: once(() => new AppointmentsTypeUseCase()),
};

export const services = {
  physicalTherapyService: PhysicalTherapyUseCaseSingleton.getInstancePhysicalTherapy,
  appointementLaboratoryService: AppointmentsTypeUseCaseSingleton.getInstanceAppointmentsType,
};
