import type { Answer } from '@/core/answer';
import type {
  CompatibleTreatment,
  MyTreatment,
  MyTreatmentDetailsById,
  MyTreatmentDetailsByService,
  PutServiceValuationBody,
  ServiceValuation,
  ServiceValuationBody,
  TreatmentDetailsDoneBody,
  TreatmentsByServicesParams,
  TreatmentsPage,
} from './records';

type Code = string | number | null;
type ServicePage = TreatmentsPage<MyTreatmentDetailsByService>;

export interface MyTreatmentsUseCase {
  invokeMyTreatments(idPaciente: number): Promise<Answer<TreatmentsPage<MyTreatment> | null>>;
  invokeMyTreatmentsPending(
    idPaciente: number,
    idPacienteFiltrar: number,
    fechaInicio: string,
    fechaFin: string,
  ): Promise<Answer<TreatmentsPage<MyTreatment> | null>>;
  invokeMyTreatmentsDone(
    idPaciente: number,
    idPacienteFiltrar: number,
    fechaInicio: string,
    fechaFin: string,
  ): Promise<Answer<TreatmentsPage<MyTreatment> | null>>;
  invokeMyTreatmentsPendingForHome(idPaciente: number): Promise<Answer<ServicePage | null>>;
  invokeMyTreatmentDetailsById(
    codigoTratamiento: number,
    codigoRastreo: string,
    tipoFlujo: string,
  ): Promise<Answer<MyTreatmentDetailsById>>;
  invokeMyTreatmentServiceValuation(
    idTratamiento: number,
    body: ServiceValuationBody,
  ): Promise<Answer<ServiceValuation>>;
  invokePutMyTreatmentServiceValuation(
    idTratamiento: number,
    body: PutServiceValuationBody,
  ): Promise<Answer<ServiceValuation>>;
  invokePutMyTreatmentDetailsAsPerformed(origenTransaccion: string, body: TreatmentDetailsDoneBody): Promise<Answer>;
  invokeMyTreatmentCompatibleTreatment(
    codigoEmpresa: number,
    idPaciente: Code,
    codigoPrestacion: Code,
    codigoServicio: Code,
    codigoConvenio: Code,
    idPacienteFiltrar: Code,
    esOdonto: string,
    codigoRastreo: string,
    tipoFlujo: string,
  ): Promise<Answer<CompatibleTreatment | null>>;
}

/** Reads the orders of all kinds of service, not just therapies. */
export interface PhysicalTherapyUseCase {
  invokePhysicalTherapy(
    args: TreatmentsByServicesParams,
    codigoRastreo?: string | null,
    tipoFlujo?: string | null,
  ): Promise<Answer<ServicePage | null>>;
}

export interface AppointmentsTypeUseCase {
  invokeAppointmentsPending(args: TreatmentsByServicesParams): Promise<Answer<ServicePage | null>>;
  invokeAppointmentsRelease(args: TreatmentsByServicesParams): Promise<Answer<ServicePage | null>>;
}
