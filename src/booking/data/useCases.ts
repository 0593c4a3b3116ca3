/*
 * Describes in types alone what the booking's operations take and promise, so nothing of it
 * remains at run time. Each method promises an `Answer` around a type from `records`, a list of
 * strings or, for deletions, no stated data. Where the data may be null, callers have to tell
 * "nothing found" from a value. Many arguments are positional and neighbours often share a type,
 * so the compiler won't notice two that are swapped.
 */
import type { Answer } from '@/core/answer';
import type {
  Center,
  ChooseDoctor,
  ChooseSpeciality,
  City,
  Code,
  CompatibleTreatment,
  CompatibleTreatmentQuery,
  Convention,
  ConventionValidate,
  HorariosMedicos,
  MedicalCenter,
  MedicalCenterList,
  PostPriceData,
  PostPriceListData,
  PostReserveData,
  PostReservePriceData,
  PostValidationReserveData,
  ReserveCity,
  Specialty,
  SpecialtyList,
  ValidateDate,
} from './records';

/**
 * Leaves names and values unchecked: a misspelt key still compiles.
 */
type Values = Record<string, unknown>;

export interface ChoosePatientUseCase {
  invokeChoosePatient(patient: { identificacion: string }, codigoRastreo: string | null): Promise<Answer<Convention[]>>;
}

/**
 * One signature for both checks of an agreement. Before a service is known, the two codes for it
 * are passed as empty strings, as `questions.verdict` does with its action.
 */
type Validate = (
  codigoEmpresa: Code,
  esValidacionLink: boolean,
  codigoConvenio: Code,
  tipoModalidad: string,
  codigoServicio: Code,
  codigoPrestacion: Code,
  codigoRastreo: string | null,
) => Promise<Answer<ConventionValidate>>;
export interface ComercialUseCase {
  /**
   * The order differs from the query in `ConvenioRepository`, which begins with codigoEmpresa, so
   * values have to be matched by name and not by place.
   */
  invokeConvention(
    numeroIdentificacion: string,
    tipoIdentificacion: Code,
    codigoEmpresa: Code,
    tipoCredito: string,
    esOnline: string,
    excluyeNinguno: string,
    codigoRastreo: string | null,
    tipoFlujo: string | null,
  ): Promise<Answer<Convention[]>>;
  /**
   * The form asks this kind of check as soon as it has an agreement, and the one by specialty when
   * the patient goes on and the service is known.
   */
  invokeConventionValidate: Validate;
  invokeConventionBySpecialtyValidate: Validate;
  /**
   * The data can be null even in an answer that succeeded; `useDoctors` treats that as trouble,
   * not as an accepted day.
   */
  invokeValidateDate(
    fechaSeleccionada: string,
    idCliente: Code,
    idPaciente: Code,
    estaPagada: string,
    codigoRastreo: string | null,
  ): Promise<Answer<ValidateDate | null>>;
}

export interface ChooseSpecialityUseCase {
  invokeChooseSpeciality(asked: { online: string }): Promise<Answer<ChooseSpeciality[]>>;
}
export interface PendingAppointmentUseCase {
  invokePendingAppointment(asked: CompatibleTreatmentQuery): Promise<Answer<CompatibleTreatment | null>>;
}
export interface TreatmentUseCase {
  /**
   * idPacienteFiltrar is separate from idPaciente because the filter can be lifted while the
   * patient stays known: `goOn` passes an empty string for it in some virtual bookings.
   */
  invokeCompatibleTreatment(
    codigoEmpresa: Code,
    idPaciente: Code,
    codigoPrestacion: Code,
    codigoServicio: Code,
    codigoConvenio: Code,
    idPacienteFiltrar: Code | undefined,
    esOdonto: string,
  ): Promise<Answer<CompatibleTreatment | null>>;
}

export interface ReserveUseCase {
  invokeReserve(asked: unknown): Promise<Answer<ReserveCity[]>>;
  invokePostPrice(params: Values, body: object): Promise<Answer<PostPriceData | null>>;
  invokePostPriceList(params: Values, body: object): Promise<Answer<PostPriceListData | null>>;
  invokeValidationReserve(params: Values, body: object): Promise<Answer<PostValidationReserveData | null>>;
  invokePostReserve(params: Values, body: object, tipoFlujo: string): Promise<Answer<PostReserveData | null>>;
  /**
   * `postReservePrice$` resolves with a refusal as well, so a fulfilled promise alone doesn't mean
   * that the hour is reserved; the answer has to be looked at.
   */
  invokePostReservePrice(params: Values, body: object, tipoFlujo: string): Promise<Answer<PostReservePriceData | null>>;
  /**
   * Takes all the codes at once, since they leave in a single request.
   */
  invokeDeleteAppointments(codigosReserva: number[], codigoRastreo: string, tipoFlujo: string): Promise<Answer>;
}

export interface CentersUseCase {
  invokeCenters(
    asked: { codigoEspecialidad: Code },
    codigoRastreo: string | null,
    tipoFlujo: string | null,
    idPaciente: Code | undefined,
  ): Promise<Answer<Center[]>>;
}
export interface SchedulingUseCase {
  /**
   * excluyeVirtual is the text 'true' or 'false', not a boolean, because it goes into a query.
   */
  invokeCities(
    codigoEmpresa: Code,
    idPaciente: Code,
    excluyeVirtual: string,
    codigoRastreo: string | null,
    tipoFlujo: string,
  ): Promise<Answer<City[]>>;
  invokeListSpecialities(
    codigoEmpresa: Code,
    modalidad: string,
    codigoRastreo: string | null,
    tipoFlujo: string,
  ): Promise<Answer<SpecialtyList[]>>;
  invokeSpecialities(
    codigoEmpresa: Code,
    modalidad: string,
    codigoRastreo: string | null,
    tipoFlujo: string,
  ): Promise<Answer<Specialty[]>>;
  invokeListMedicalCenters(
    codigoEmpresa: Code,
    codigoCiudad: Code,
    idPaciente: Code,
    codigoRastreo: string | null,
    tipoFlujo: string,
  ): Promise<Answer<MedicalCenterList[]>>;
  /**
   * The place runs from country to city here, whereas the query in `MedicalCenterRepository`
   * starts with the specialty and puts the province before the country.
   */
  invokeMedicalCenters(
    codigoEmpresa: Code,
    codigoPais: Code,
    codigoProvincia: Code,
    codigoCiudad: Code,
    codigoEspecialidad: Code,
    mostrarSucursalPrioritaria: string,
    idPaciente: Code,
    codigoRastreo: string | null,
    tipoFlujo: string | null,
  ): Promise<Answer<MedicalCenter[]>>;
}

export interface ChooseDoctorUseCase {
  invokeChooseDoctor(asked: Values): Promise<Answer<ChooseDoctor[]>>;
}
export interface DoctorUseCase {
  /**
   * The list may be null here, while `invokeDayAvailable` promises an array.
   */
  invokeAvailableDateDoctor(asked: Values, tipoFlujo: string): Promise<Answer<string[] | null>>;
}
export interface DayAvailableUseCase {
  invokeDayAvailable(asked: Values): Promise<Answer<string[]>>;
}
export interface HorariosMedicosUseCase {
  invokeHorariosMedicos(asked: Values, codigoRastreo: string, tipoFlujo: string): Promise<Answer<HorariosMedicos[]>>;
}
