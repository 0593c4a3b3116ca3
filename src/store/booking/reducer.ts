import type { Answer } from '@/core/answer';
import type {
  Center,
  ChooseDoctor,
  ChooseSpeciality,
  City,
  CompatibleTreatment,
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
} from '@/features/booking/data/records';
import { merge, reducer, reset } from '../kit';
import { bookingRequest, bookingStep, notLoading } from '../shapes';
import {
  type AfterScreenInsurer,
  CentersActions,
  ChooseDoctorActions,
  ChoosePatientActions,
  ChooseSpecialityActions,
  ComercialActions,
  DayAvailableActions,
  DoctorActions,
  type FromPage,
  HorariosMedicosActions,
  PendingAppointmentActions,
  ReserveActions,
  type SelectedCentre,
  type SelectedSpeciality,
  scheduleActions,
  TreatmentActions,
} from './actions';
import { orDefault } from './agreements';
import type { BookingSource } from './source';

export const initialChoosePatientState = {
  ...bookingStep<Convention[]>([]),
  conventionHalboLoading: false,
  updateConvenio: {} as Partial<Convention>,
  /** The booking began at a centre on the map, so that none has to be chosen. */
  centerPreview: false,
};

export const ChoosePatientReducer = reducer(
  initialChoosePatientState,
  ChoosePatientActions,
  { DelChoosePatient: {}, UpdateConvenio: 'updateConvenio', SelectCenterPreview: 'centerPreview' },
  { ChoosePatient: { start: { conventionHalboLoading: true }, busy: 'conventionHalboLoading', data: merge } },
);

export const initialComercialState = {
  ...notLoading,
  conventions: [] as Convention[],
  conventionValidate: {} as Partial<ConventionValidate> | null,
  conventionBySpecialtyValidate: {} as Partial<ConventionValidate> | null,
  mensajeConvenioAlerta: {} as Partial<ConventionValidate>,
  muestraModalConvenio: null as boolean | null,
  validationDate: {} as Partial<ValidateDate> | null,
};

const start = { loading: true };

export const ComercialReducer = reducer(
  initialComercialState,
  ComercialActions,
  {
    conventionSuccess: (_, found) => ({ conventions: orDefault(found), status: 'success', loading: false }),
    SetConventions: (_, conventions) => ({ conventions, status: 'success', loading: false }),
    conventionValidateClear: { conventionValidate: null },
    ComercialConventionBySpecialtyValidateClear: { conventionBySpecialtyValidate: null },
    setConventionMensajeConvenioAlerta: 'mensajeConvenioAlerta',
    conventionMensajeConvenioAlertaClear: { mensajeConvenioAlerta: {} },
    setMuestraModalConvenio: 'muestraModalConvenio',
    muestraModalConvenioClear: { muestraModalConvenio: false },
    ComercialSetValidationDate: 'validationDate',
    ComercialValidationDateClear: { validationDate: {} },
  },
  {
    convention: { start },
    conventionValidate: { start, data: 'conventionValidate' },
    ComercialConventionBySpecialtyValidate: { start, data: 'conventionBySpecialtyValidate' },
    ComercialValidationDate: { start, data: 'validationDate' },
  },
);

export const initialChooseSpecialityState = {
  ...bookingStep<ChooseSpeciality[]>([]),
  updateSelectSpeciality: {} as SelectedSpeciality,
  dissableEspeciality: false,
  dissableConvention: false,
  dissableCentral: false,
  dissableCity: false,
  mode: '',
  block: false,
};

export const ChooseSpecialityReducer = reducer(
  initialChooseSpecialityState,
  ChooseSpecialityActions,
  {
    DelChooseSpeciality: {},
    UpdateSelectSpeciality: 'updateSelectSpeciality',
    SetDissableEspeciality: 'dissableEspeciality',
    SetDissableConvention: 'dissableConvention',
    SetDissableCentral: 'dissableCentral',
    SetDissableCity: 'dissableCity',
    SetMode: (_, mode) => ({ mode, block: mode !== '' }),
  },
  { ChooseSpeciality: bookingRequest },
);

export const initialPendingAppointmentState = {
  ...bookingStep<Partial<CompatibleTreatment> | null>({}),
  updatePendingAppointment: {} as Partial<CompatibleTreatment>,
};

export const PendingAppointmentReducer = reducer(
  initialPendingAppointmentState,
  PendingAppointmentActions,
  { DelPendingAppointment: {}, UpdatePendingAppointment: 'updatePendingAppointment' },
  { PendingAppointment: bookingRequest },
);

export const initialTreatmentState = { ...notLoading, compatibleTreatment: {} };

/** Who asks for a compatible treatment waits for the answer itself. */
export const TreatmentReducer = reducer(initialTreatmentState, TreatmentActions, {});

export const initialReserveState = {
  ...bookingStep<ReserveCity[]>([]),
  loading: false,
  postPriceData: null as PostPriceData | null,
  postPriceError: null as string | null,
  postReservePayload: null as Answer<PostReserveData | null> | null,
  postReserveError: null as string | null,
  postCreateReservePreTransactionData: null as Answer | null,
  postCreateReservePreTransactionError: null as string | null,
  postReservePricePayload: null as Answer<PostReservePriceData | null> | null,
  postReservePriceError: null as string | null,
  postPriceListData: null as Answer<PostPriceListData | null> | null,
  postPriceListError: null as string | null,
  postValidationReservePayload: null as Answer<PostValidationReserveData | null> | null,
  postValidationReserveError: null as string | null,
};

const set = { status: 'success', loading: false } as const;
const noList = {
  postReservePricePayload: null,
  postReservePriceError: null,
  postPriceListData: null,
  postPriceListError: null,
  postValidationReservePayload: null,
  postValidationReserveError: null,
};

export const ReserveReducer = reducer(
  initialReserveState,
  ReserveActions,
  {
    DelReserve: {},
    InitiateCheckYourData: reset,
    PostSetPriceList: (_, answer) => ({ ...set, postPriceListData: answer, postPriceListError: null }),
    PostSetValidationReserve: (_, answer) => ({
      ...set,
      postValidationReservePayload: answer,
      postValidationReserveError: null,
    }),
    SetReservePrice: (_, answer) => ({ ...set, postReservePricePayload: answer, postReservePriceError: null }),
    ReserveMultiTherapyClear: { ...noList, status: 'success' },
  },
  {
    Reserve: { ...bookingRequest, busy: null },
    PostPrice: { data: 'postPriceData', error: 'postPriceError', fresh: true },
    PostPriceList: { data: 'postPriceListData', error: 'postPriceListError', fresh: true },
    PostValidationReserve: {
      data: 'postValidationReservePayload',
      error: 'postValidationReserveError',
      fresh: true,
    },
    PostReserve: { data: 'postReservePayload', error: 'postReserveError', fresh: true },
    PostReservePrice: { data: 'postReservePricePayload', error: 'postReservePriceError', fresh: true },
    PostCreateReservePreTransaction: {
      data: 'postCreateReservePreTransactionData',
      error: 'postCreateReservePreTransactionError',
      busy: null,
    },
  },
);

export const initialCentersState = {
  ...bookingStep<Center[]>([]),
  /** The centre of the booking. */
  updateSelectReserve: {} as SelectedCentre,
};

export const CentersReducer = reducer(
  initialCentersState,
  CentersActions,
  { DelCenters: {}, UpdateSelectReserve: 'updateSelectReserve' },
  { Centers: bookingRequest },
);

export const initialSchedulingState = {
  ...notLoading,
  loadingHalboSpinnerForIOS: false,
  cities: [] as City[],
  specialities: [] as Specialty[],
  specialitiesList: [] as SpecialtyList[],
  /** All centres of the city, while no specialty is chosen. */
  medicalCentersList: [] as MedicalCenterList[],
  /** The centres that have hours for the specialty. */
  medicalCenter: [] as MedicalCenter[],
  currentConvention: null as Convention | null,
  currentCity: null as City | null,
  currentSpecialtyList: null as SpecialtyList | null,
  currentMedicalCenterList: null as MedicalCenterList | null,
  currentMedicalCenter: null as MedicalCenter | null,
  controlEmbarazo: null as string | null,
  online: null as string | null,
  fromPage: '' as FromPage,
  /** What the booking under way has started from. */
  source: null as BookingSource | null,
  /** The reservations that it has made, save those in which an earlier appointment lives on. */
  newHours: [] as number[],
  filteredSpecialtiesList: [] as SpecialtyList[],
  requestTreatmentCompatibleHasEjecuted: null as boolean | null,
  afterScreenInsurer: '' as AfterScreenInsurer,
  /** How often hours may have been reserved or released: what was read before is out of date. */
  reservationChanges: 0,
};

const schedulingReducer = reducer(
  initialSchedulingState,
  scheduleActions,
  {
    medicalCenterClear: { medicalCentersList: [], status: 'success', loading: false },
    setCurrentConvention: 'currentConvention',
    setCurrentConventionClear: { currentConvention: null },
    setCurrentCity: 'currentCity',
    setCurrentCityClear: { currentCity: null },
    setCurrentSpecialtyList: 'currentSpecialtyList',
    setCurrentSpecialtyListClear: { currentSpecialtyList: null },
    setCurrentMedicalCenterList: 'currentMedicalCenterList',
    setCurrentMedicalCenterListClear: { currentMedicalCenterList: null },
    setCurrentMedicalCenter: 'currentMedicalCenter',
    setCurrentMedicalCenterClear: { currentMedicalCenter: null },
    setControlEmbarazo: 'controlEmbarazo',
    setControlEmbarazoClear: { controlEmbarazo: null },
    setOnline: 'online',
    setOnlineClear: { online: null },
    setFromPageAppoinment: 'fromPage',
    setFromPageAppoinmentClear: { fromPage: '' },
    setFilteredSpecialtiesList: 'filteredSpecialtiesList',
    filteredSpecialtiesListClear: { filteredSpecialtiesList: [] },
    setRequestTreatmentCompatibleHasEjecuted: 'requestTreatmentCompatibleHasEjecuted',
    requestTreatmentCompatibleHasEjecutedClear: { requestTreatmentCompatibleHasEjecuted: null },
    initiateAppointmentDataForPromotions: {
      cities: [],
      medicalCenter: [],
      currentCity: null,
      currentMedicalCenter: null,
      currentConvention: null,
    },
    setLoadingHalboSpinnerForIOS: 'loadingHalboSpinnerForIOS',
    setAfterScreenInsurer: 'afterScreenInsurer',
    setSource: 'source',
    hourReserved: ({ newHours }, { codigoReserva, replaced }) => ({
      newHours: replaced && !newHours.includes(replaced) ? newHours : [...newHours, codigoReserva],
    }),
  },
  {
    cities: { start, data: 'cities' },
    specialties: { start, data: 'specialities' },
    specialtiesList: { start, data: 'specialitiesList' },
    medicalCenterList: { start, data: 'medicalCentersList' },
    medicalCenter: { start, data: 'medicalCenter' },
  },
);

// Failures count too: the answer may have been lost, or the refusal be for a line that is booked already.
const reservationOutcomes: string[] = [
  ReserveActions.PostReserveSuccess,
  ReserveActions.PostReserveError,
  ReserveActions.PostReservePriceSuccess,
  ReserveActions.PostReservePriceError,
  ReserveActions.DeleteAppointmentsSuccess,
  ReserveActions.DeleteAppointmentsError,
];

export const SchedulingReducer: typeof schedulingReducer = (state, action) =>
  state && reservationOutcomes.includes(action.type)
    ? { ...state, reservationChanges: state.reservationChanges + 1 }
    : schedulingReducer(state, action);

/** The doctor's step and the days of a doctor begin alike. */
export const initialChooseDoctorState = {
  ...bookingStep<ChooseDoctor[]>([]),
  updateSelectChooseDoctor: {},
  updateSelectHour: '',
  updateSelectDay: '' as Date | string,
  /** The chosen slot, as it is priced and reserved. */
  updateParamsOne: {} as Record<string, unknown>,
  availableDateDoctor: [] as string[],
  /** The days have been answered, and the screen has not shown them yet. */
  isAvailableDateDoctor: false,
  esMultiterapia: false,
  esEditMultiterapia: false,
};

export const ChooseDoctorReducer = reducer(
  initialChooseDoctorState,
  ChooseDoctorActions,
  {
    DelChooseDoctor: {},
    UpdateSelectChooseDoctor: 'updateSelectChooseDoctor',
    UpdateSelectDay: 'updateSelectDay',
    UpdateSelectHour: 'updateSelectHour',
    UpdateSelectParamsUno: 'updateParamsOne',
    ChooseDoctorIsMultiterapy: 'esMultiterapia',
    ChooseDoctorIsEditMultiterapy: 'esEditMultiterapia',
    ChooseDoctorClearMultiterapy: { esMultiterapia: false, esEditMultiterapia: false },
  },
  { ChooseDoctor: bookingRequest },
);

export const initialDayAvailableState = bookingStep<string[]>([]);

export const DayAvailableReducer = reducer(
  initialDayAvailableState,
  DayAvailableActions,
  { DelDayAvailable: {} },
  { DayAvailable: bookingRequest },
);

export const initialHorariosMedicosState = { ...bookingStep<HorariosMedicos[]>([]), updateHorariosMedicos: {} };

export const HorariosMedicosReducer = reducer(
  initialHorariosMedicosState,
  HorariosMedicosActions,
  { DelHorariosMedicos: {}, UpdateSelectHorariosMedicos: 'updateHorariosMedicos' },
  { HorariosMedicos: bookingRequest },
);

export const DoctorReducer = reducer(
  initialChooseDoctorState,
  DoctorActions,
  { GetAvailableDateDoctorReset: { isAvailableDateDoctor: false } },
  {
    GetAvailableDateDoctor: {
      start: {},
      data: 'availableDateDoctor',
      done: { isAvailableDateDoctor: true },
      failed: { availableDateDoctor: [], isAvailableDateDoctor: true },
    },
  },
);
