import { ask as askRow, get, post as postRow, put } from '@/core/endpoint';
import type { QueryParams } from '@/core/query';
import { DtoToComptaibleTreatmentPayload } from './compatibleTreatment';
import * as to from './records';

/** A price or a reservation: the channel comes first, and what the caller leaves out stays out of the query. */
const channelFirst =
  (row: typeof postRow) =>
  <A>(path: string, line: string, read: (body: unknown) => A) => {
    const send = row(path, line, read, { channel: 'first', omitMissing: true });
    return ({ params, body }: to.WriteRequest) => send(body, params);
  };
const post = channelFirst(postRow);
const ask = channelFirst(askRow);
const validateDate = askRow('comercial/validacionFecha', 'codigoRastreo', to.DtoToValidateDatePayload, {
  channel: false,
});
const release = put(
  'agenda/lista/eliminarCita',
  'codigoReserva codigoRastreo tipoFlujo',
  to.DtoToDeleteAppointmentsPayload,
);

const validity =
  'codigoEmpresa esValidacionLink codigoConvenio tipoModalidad codigoServicio codigoPrestacion codigoRastreo';
const reservation = 'plataforma version aplicaNuevoControl codigoRastreo tipoFlujo';

export const ConvenioRepository = {
  getConvention$: get(
    'comercial/paciente/convenios',
    'codigoEmpresa numeroIdentificacion tipoIdentificacion tipoCredito esOnline excluyeNinguno codigoRastreo tipoFlujo?',
    to.DtoToConventionPayload,
  ),
};
export const ChoosePatientRepository = {
  getChoosePatient$: get(
    'comercial/paciente/convenios',
    'tipoIdentificacion=2 numeroIdentificacion:identificacion codigoEmpresa=1 tipoCredito=CREDITO_SERVICIOS esOnline=N excluyeNinguno=S codigoRastreo',
    to.DtoToConventionPayload,
  ),
};
export const ConvenioValidateRepository = {
  getConventionValidate$: get('comercial/validaCondicionConvenio', validity, to.DtoToConventionValidatePayload),
};
export const ValidateDateRepository = {
  postValidateDate$: ({
    fechaSeleccionada,
    idCliente,
    estaPagada,
    ...params
  }: QueryParams<'codigoRastreo fechaSeleccionada idCliente estaPagada'>) =>
    validateDate({ fechaSeleccionada, idCliente, estaPagada }, params),
};

export const ChooseSpecialityRepository = {
  getChooseSpeciality$: get('agenda/especialidades', 'codigoEmpresa=1 online version', to.DtoToChooseSpecialityPayload),
};
export const PendingAppointmentRepository = {
  getPendingAppointment$: get(
    'tratamientos/obtener_tratamiento_compatible',
    'codigoEmpresa idPaciente codigoPrestacion codigoServicio',
    DtoToComptaibleTreatmentPayload,
  ),
  getCompatibleTreatment$: get(
    'tratamientos/obtener_tratamiento_compatible',
    'codigoEmpresa idPaciente codigoPrestacion codigoServicio codigoConvenio esOdonto',
    DtoToComptaibleTreatmentPayload,
  ),
};
export const SpecialtyRepository = {
  getSpecialties$: get(
    'agenda/especialidades',
    'codigoEmpresa modalidad codigoRastreo tipoFlujo',
    to.DtoToSpecialitiesPayload,
  ),
};
export const SpecialtyListRepository = {
  getListSpecialties$: get(
    'agenda/listado/especialidades',
    'codigoEmpresa modalidad codigoRastreo tipoFlujo',
    to.DtoToSpecialitiesListPayload,
  ),
};

export const CityRepository = {
  getCities$: get(
    'agenda/ciudades',
    'codigoEmpresa excluyeVirtual codigoRastreo idPaciente tipoFlujo',
    to.DtoToCitiesPayload,
  ),
};
export const CentersRepository = {
  getCenters$: get(
    'agenda/centrosmedicos',
    'codigoEmpresa=1 codigoEspecialidad codigoRastreo tipoFlujo idPaciente cercanos=N mostrarSucursalPrioritaria=true',
    to.DtoToCentersPayload,
  ),
};
export const MedicalCenterRepository = {
  getMedicalCenter$: get(
    'agenda/centrosmedicos',
    'codigoEspecialidad codigoEmpresa codigoProvincia codigoPais codigoCiudad mostrarSucursalPrioritaria idPaciente codigoRastreo tipoFlujo?',
    to.DtoToMedicalCentersPayload,
  ),
};
export const MedicalCenterListRepository = {
  getListMedicalCenter$: get(
    'agenda/listado/centrosMedicos',
    'codigoEmpresa codigoCiudad idPaciente codigoRastreo tipoFlujo',
    to.DtoToMedicalCentersListPayload,
  ),
};

export const DoctorRepository = {
  getAvailableDateDoctor$: get(
    'agenda/fechasdisponibles',
    'online codigoEspecialidad codigoEmpresa codigoSucursal codigoMedico codigoRastreo codigoServicio codigoPrestacion tipoFlujo',
    to.DtoToAvailableDateDoctorPayload,
  ),
};
export const DayAvailableRepository = {
  getDayAvailable$: get(
    'agenda/fechasdisponibles',
    'codigoEmpresa=1 online codigoEspecialidad codigoSucursal codigoServicio codigoPrestacion esPlanStar',
    to.DtoToDayAvailablePayload,
  ),
};
export const ChooseDoctorRepository = {
  getChooseDoctor$: get(
    'agenda/medicos/horarios',
    'codigoEmpresa codigoSucursal codigoEspecialidad codigoPrestacion codigoServicio online fechaSeleccionada soloDescuento',
    to.DtoToChooseDoctorPayload,
  ),
};
export const HorariosRepository = {
  getHorariosMedicos$: get(
    'agenda/medicos/disponibilidad',
    'codigoEspecialidad online fechaSeleccionada fechaSeleccionadaFin codigoServicio codigoPrestacion incluirResumenDiasHorarios idMedico:codigoMedico version codigoRastreo tipoFlujo',
    to.DtoToHorariosMedicosPayload,
  ),
};

/** Of a reservation without a readable answer nobody can tell whether it holds, so it is a failure like any other. */
export const ReserveRepository = {
  getReserve$: get('agenda/ciudades', 'codigoEmpresa=1 excluyeVirtual=false', to.DtoToReservePayload),
  postPrice$: ask(
    'agenda/precio',
    'tipoIdentificacion numeroIdentificacion codigoEspecialidad secTarjeta secTarXPaciente secuenciaAfiliado codigoConvenio numeroOrden codEmpOrden lineaDetalle esParticular aplicaCredito idIntervalos esOnline porcentajeDescuento aplicaProntoPago permitePago cantidad codigoPrestacion codigoServicio codigoReserva secuenciaTransaccion secuenciaPlanTto numeroSesion esOrdenAnticipada codigoRastreo tipoFlujo',
    to.DtoToPostPricePayload,
  ),
  postPriceList$: ask(
    'agenda/lista/precio',
    'canalOrigen tipoIdentificacion numeroIdentificacion codigoEspecialidad secTarjeta secTarXPaciente secuenciaAfiliado codigoConvenio esParticular aplicaCredito aplicaProntoPago permitePago idCliente esEmbarazada codigoRastreo tipoFlujo',
    to.DtoToPostPriceListPayload,
  ),
  postValidationReserve$: ask(
    'agenda/validacionReservas',
    'canalOrigen codigoRastreo tipoFlujo',
    to.DtoToValidationReservePayload,
  ),
  postReserve$: post('agenda/reservar', reservation, to.DtoToPostReservePayload),
  postReservePrice$: post('agenda/reservarPrecio', reservation, to.DtoToPostReservePricePayload),
  deleteAppointments$: ({
    codigosReserva,
    ...params
  }: { codigosReserva: number[] } & QueryParams<'codigoRastreo tipoFlujo'>) =>
    release(undefined, { ...params, codigoReserva: codigosReserva.join() }),
};
