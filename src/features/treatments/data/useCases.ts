import { aYearAgo, today, writeDay } from '@/core/dates';
import { get, post, put } from '@/core/endpoint';
import { once } from '@/core/once';
import type { Code } from '@/core/schema';
import { Constant } from '@/core/settings';
import { DtoToComptaibleTreatmentPayload } from '@/features/booking/data/compatibleTreatment';
import {
  DtoToMyTreatmenDetailsDoneBodyPayload,
  DtoToMyTreatmentDetailsByIdPayload,
  DtoToMyTreatmentDetailsByServicePayload,
  DtoToMyTreatmentServiceValuationPayload,
  DtoToMyTreatmentsPayload,
  DtoToTherapyTreatmentsPayload,
  type PutServiceValuationBody,
  type ServiceValuationBody,
  type TreatmentDetailsDoneBody,
} from './records';

const getByState = get(
  'tratamientos',
  'idPaciente estadoTratamiento fechaInicio fechaFin page==1 perPage==50 idPacienteFiltrar aplicaNuevoControl==true version plataforma',
  DtoToMyTreatmentsPayload,
);
const listOf =
  (estadoTratamiento: string) =>
  (idPaciente: number, idPacienteFiltrar: number, fechaInicio: string, fechaFin: string) =>
    getByState({
      idPaciente,
      estadoTratamiento,
      fechaInicio,
      fechaFin,
      idPacienteFiltrar,
      version: Constant.appVersion,
      plataforma: Constant.platform.toUpperCase(),
    });

const getTherapies = get(
  'tratamientos/terapias',
  'idPaciente fechaInicio fechaFin page perPage codigoEmpresa idPacienteFiltrar cantidadDetalles tieneResultados plataforma version aplicaNuevoControl codigoRastreo tipoFlujo codigoConvenio',
  DtoToTherapyTreatmentsPayload,
  { omitMissing: true },
);
export type GetTherapyTreatmentsParams = Parameters<typeof getTherapies>[0] & { idPaciente: number };

export const MyTreatmentsRepository = {
  getMyTreatmentsPending$: listOf('PENDIENTE'),
  getMyTreatmentsDone$: listOf('REALIZADO'),
  getMyTreatments$: get(
    'tratamientos',
    'idPaciente estadoTratamiento==TODOS page==1 perPage==50',
    DtoToMyTreatmentsPayload,
  ),
  getMyTreatmentsPendingForHome$: get(
    'tratamientos/detallesPorServicio',
    'idPaciente estadoTratamiento==PENDIENTE fechaInicio fechaFin page==1 perPage==3 esResumen==S cantidadDetalles==2',
    DtoToMyTreatmentDetailsByServicePayload,
  ),
  getMyTreatmentDetailsById$: get(
    'tratamientos/{codigoTratamiento}',
    'codigoRastreo tipoFlujo',
    DtoToMyTreatmentDetailsByIdPayload,
  ),
  getMyTreatmentCompatibleTreatment$: get(
    'tratamientos/obtener_tratamiento_compatible',
    'codigoEmpresa idPaciente codigoPrestacion codigoServicio codigoConvenio idPacienteFiltrar esOdonto codigoRastreo tipoFlujo',
    DtoToComptaibleTreatmentPayload,
  ),
  getMyTreatmentServiceValuation$: post(
    'tratamientos/{idTratamiento}/valorizacion_servicio',
    '',
    DtoToMyTreatmentServiceValuationPayload,
    { channel: false },
  ),
  putMyTreatmentServiceValuation$: put(
    'tratamientos/{idTratamiento}/actualizar_servicio',
    '',
    DtoToMyTreatmentServiceValuationPayload,
    { channel: false },
  ),
  putMyTreatmentDetailsAsPerformed$: put(
    'tratamientos/detalle_tratamiento_realizado',
    'origenTransaccion',
    DtoToMyTreatmenDetailsDoneBodyPayload,
    { channel: false },
  ),
  getTherapyTreatments$: (
    params: GetTherapyTreatmentsParams,
    codigoRastreo?: string | null,
    tipoFlujo?: string | null,
  ) => getTherapies({ ...params, codigoRastreo, tipoFlujo }),
};
const repository = MyTreatmentsRepository;

export class MyTreatmentsUseCase {
  invokeMyTreatmentsPending = repository.getMyTreatmentsPending$;
  invokeMyTreatmentsDone = repository.getMyTreatmentsDone$;
  invokeMyTreatments = (idPaciente: number) => repository.getMyTreatments$({ idPaciente });
  invokeGetTherapyTreatments = repository.getTherapyTreatments$;
  invokeMyTreatmentsPendingForHome = (idPaciente: number) =>
    repository.getMyTreatmentsPendingForHome$({
      idPaciente,
      fechaInicio: writeDay(aYearAgo()),
      fechaFin: writeDay(today()),
    });
  invokeMyTreatmentDetailsById = (codigoTratamiento: number, codigoRastreo?: string, tipoFlujo?: string) =>
    repository.getMyTreatmentDetailsById$({ codigoTratamiento, codigoRastreo, tipoFlujo });
  invokeMyTreatmentServiceValuation = (idTratamiento: number, body: ServiceValuationBody) =>
    repository.getMyTreatmentServiceValuation$(body, { idTratamiento });
  invokePutMyTreatmentServiceValuation = (idTratamiento: number, body: PutServiceValuationBody) =>
    repository.putMyTreatmentServiceValuation$(body, { idTratamiento });
  invokePutMyTreatmentDetailsAsPerformed = (origenTransaccion: string, body: TreatmentDetailsDoneBody) =>
    repository.putMyTreatmentDetailsAsPerformed$(body, { origenTransaccion });
  invokeMyTreatmentCompatibleTreatment = (
    codigoEmpresa: number,
    idPaciente: Code,
    codigoPrestacion: Code,
    codigoServicio: Code,
    codigoConvenio: Code,
    idPacienteFiltrar: Code,
    esOdonto: string,
    codigoRastreo?: string,
    tipoFlujo?: string,
  ) =>
    repository.getMyTreatmentCompatibleTreatment$({
      codigoEmpresa,
      idPaciente,
      codigoPrestacion,
      codigoServicio,
      codigoConvenio,
      idPacienteFiltrar,
      esOdonto,
      codigoRastreo,
      tipoFlujo,
    });
}

export const MyTreatmentsUseCaseSingleton = { getInstanceMyTreatmentsUseCase: once(() => new MyTreatmentsUseCase()) };

export const services = { myTreatmentsInService: MyTreatmentsUseCaseSingleton.getInstanceMyTreatmentsUseCase };
