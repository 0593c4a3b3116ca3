/*
 * Ties booking requests to their server paths, the names in their queries and the readers from
 * `records` that turn a raw body into a result. Plain reads are built by `get` and most writes by
 * `post`, which sends through `write`; the requests that split or join their values differently
 * are written out by hand. The factories run once, when the module loads, and the functions they
 * return send a request when called. A failed read rejects as the client threw it, while `post`
 * rethrows a failure as `Trouble`. No state is shared except the one `http` client.
 */
import { type Answer, Trouble } from '@/core/answer';
import { canalOrigen, HttpClient, type HttpTrouble } from '@/core/http';
import { type Asked as Fields, query, queryOf, type Value } from '@/core/query';
import * as to from './records';

// One line a request: its path, the names of its query in the order in which the servers expect them (see `queryOf`),
// and how its answer is read.

const http = new HttpClient();
/**
 * The body arrives as `unknown`, so the reader is where an answer gets its type.
 */
type Read<A> = (body: unknown) => A;

/**
 * `Line` is inferred as the literal string, so the argument's type is computed from the names in
 * the line: adding a name there changes what callers have to pass. Nothing is caught here, so the
 * reader runs only on an answer that has come.
 */
const get =
  <Line extends string, A>(path: string, line: Line, read: Read<A>) =>
  async (asked: Fields<Line>) =>
    read(await http.get(`${path}?${queryOf(line, asked)}`, true));

/** What is said by a request that nobody has answered: no sentence for a patient, but a sign to the checkouts. */
const unanswered = 'error';

/**
 * Puts `canalOrigen` first and then the params named in `line`, in that order. A param that the
 * line doesn't name is not sent. For the line 'codigoRastreo tipoFlujo' and a null tipoFlujo,
 * codigoRastreo alone follows `canalOrigen`.
 */
const write = async (path: string, line: string, { params, body }: to.Asked) => {
  const named = line.split(' ').map((name) => [name, params[name]] as [string, Value]);
  // Drops null and undefined only; false, 0 and an empty string are still handed to `query`.
  const given = Object.fromEntries(named.filter(([, value]) => value !== null && value !== undefined));
  // An empty query is filtered out, so that no '&' is left at the end of the address.
  return http.post([`${path}?canalOrigen=${canalOrigen}`, query(given)].filter(Boolean).join('&'), body);
};
/**
 * The catch surrounds the sending but not the reader: an error thrown while reading the body
 * passes on unchanged instead of becoming `Trouble`.
 */
const post =
  <A>(path: string, line: string, read: Read<A>) =>
  async (asked: to.Asked) =>
    read(
      await write(path, line, asked).catch(({ answer }: HttpTrouble) => {
        // With `||` an empty message counts as none and becomes 'error' too. The answer goes
        // along, so that whoever catches this can still look at its code.
        throw new Trouble(answer?.message || unanswered, answer);
      }),
    );

const validity =
  'codigoEmpresa esValidacionLink codigoConvenio tipoModalidad codigoServicio codigoPrestacion codigoRastreo';
/**
 * Shared by `postReserve$` and `postReservePrice$`, so a name added here reaches both requests.
 */
const reservation = 'plataforma version aplicaNuevoControl codigoRastreo tipoFlujo';

export const ConvenioRepository = {
  getConvention$: get(
    'comercial/paciente/convenios',
    'codigoEmpresa numeroIdentificacion tipoIdentificacion tipoCredito esOnline excluyeNinguno codigoRastreo tipoFlujo?',
    to.DtoToConventionPayload,
  ),
};
/**
 * Asks the same path as `ConvenioRepository`, with most values fixed in the line, so that the
 * caller gives just identificacion and codigoRastreo. In `numeroIdentificacion:identificacion` the
 * left name is the server's and the right one the caller's.
 */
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
  // The values are split: codigoRastreo travels in the query and the other three in the body. It
  // calls the client directly, so a failure isn't turned into `Trouble` as in `post`.
  postValidateDate$: async ({
    codigoRastreo,
    fechaSeleccionada,
    idCliente,
    estaPagada,
  }: Fields<'codigoRastreo fechaSeleccionada idCliente estaPagada'>) => {
    const day = { fechaSeleccionada, idCliente, estaPagada };
    return to.DtoToValidateDatePayload(await http.post(`comercial/validacionFecha?${query({ codigoRastreo })}`, day));
  },
};

export const ChooseSpecialityRepository = {
  getChooseSpeciality$: get('agenda/especialidades', 'codigoEmpresa=1 online version', to.DtoToChooseSpecialityPayload),
};
/**
 * Both requests share a path and a reader; the second also sends the agreement and esOdonto.
 */
export const PendingAppointmentRepository = {
  getPendingAppointment$: get(
    'tratamientos/obtener_tratamiento_compatible',
    'codigoEmpresa idPaciente codigoPrestacion codigoServicio',
    to.DtoToComptaibleTreatmentPayload,
  ),
  getCompatibleTreatment$: get(
    'tratamientos/obtener_tratamiento_compatible',
    'codigoEmpresa idPaciente codigoPrestacion codigoServicio codigoConvenio esOdonto',
    to.DtoToComptaibleTreatmentPayload,
  ),
};
/**
 * `ChooseSpecialityRepository` asks this path too, with another query and another reader, so a
 * change in the server's answer concerns both.
 */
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
/**
 * Shares its path with `CentersRepository`, but leaves the company and the priority flag to the
 * caller and has its own reader.
 */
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
/**
 * Unlike `DoctorRepository` on the same path, this names no doctor.
 */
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
  postPrice$: post(
    'agenda/precio',
    'tipoIdentificacion numeroIdentificacion codigoEspecialidad secTarjeta secTarXPaciente secuenciaAfiliado codigoConvenio numeroOrden codEmpOrden lineaDetalle esParticular aplicaCredito idIntervalos esOnline porcentajeDescuento aplicaProntoPago permitePago cantidad codigoPrestacion codigoServicio codigoReserva secuenciaTransaccion secuenciaPlanTto numeroSesion esOrdenAnticipada codigoRastreo tipoFlujo',
    to.DtoToPostPricePayload,
  ),
  postPriceList$: post(
    'agenda/lista/precio',
    'canalOrigen tipoIdentificacion numeroIdentificacion codigoEspecialidad secTarjeta secTarXPaciente secuenciaAfiliado codigoConvenio esParticular aplicaCredito aplicaProntoPago permitePago idCliente esEmbarazada codigoRastreo tipoFlujo',
    to.DtoToPostPriceListPayload,
  ),
  postValidationReserve$: post(
    'agenda/validacionReservas',
    'canalOrigen codigoRastreo tipoFlujo',
    to.DtoToValidationReservePayload,
  ),
  postReserve$: post('agenda/reservar', reservation, to.DtoToPostReservePayload),
  /** Gives a refusal too: the doctors' screen judges the code. */
  postReservePrice$: async (asked: to.Asked) =>
    to.DtoToPostReservePricePayload(
      await write('agenda/reservarPrecio', reservation, asked).catch(
        ({ answer }: HttpTrouble): Answer => answer ?? { code: 500, success: false, message: unanswered, data: null },
      ),
    ),
  // Releases several reservations in one request. The codes are taken out of the argument because
  // they have to become a single text before `queryOf` sees them.
  deleteAppointments$: async ({
    codigosReserva,
    ...asked
  }: { codigosReserva: number[] } & Fields<'codigoRastreo tipoFlujo'>) => {
    // The codes 12 and 15 become '12,15' under the singular name codigoReserva.
    const released = queryOf('codigoReserva codigoRastreo tipoFlujo', {
      ...asked,
      codigoReserva: codigosReserva.join(),
    });
    // Here `canalOrigen` is an argument of the client's method, not a part of the query as in
    // `write`.
    return to.DtoToDeleteAppointmentsPayload(
      await http.put3(`agenda/lista/eliminarCita?${released}`, true, undefined, null, canalOrigen),
    );
  },
};
