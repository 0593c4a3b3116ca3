import * as v from 'valibot';
import { choosePatient } from '@/features/family';
import { reduxState } from '@/store/access';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectUpcomingAppointment, validationConventionClear } from '@/store/appointments/actions';
import {
  IntelligentSchedulingConventionValidateClear,
  IntelligentSchedulingTreatmentSetCompatibleTreatment,
} from '@/store/assistant/actions';
import * as booking from '@/store/booking/actions';
import { defaultConvention } from '@/store/booking/agreements';
import { SetFavoriteDoctor } from '@/store/doctors/actions';
import { type SelectedPatient, updateNewVariable } from '@/store/family/actions';
import { selectAppointmentNotification } from '@/store/home/actions';
import type { Action } from '@/store/kit';
import { ImagesProcedures, PhysicalTherapy } from '@/store/orders/lists';
import { initiatePromotionAppointmentData } from '@/store/packages/actions';
import {
  saveConventionOnly,
  saveEstaPagada,
  saveIdCita,
  saveProcedimiento,
  saveTratamiento,
} from '@/store/payments/actions';
import { MytreatmentCompatibleTreatmentClear } from '@/store/treatments/actions';
import { multiTherapiesClearAll } from '@/store/treatments/multipleTherapies';
import { type Convention, MedicalCenterSchema } from './data/records';
import { type KnownSpecialty, specialtyOf } from './modality';

const locks = {
  convention: booking.setDissableConvention,
  city: booking.setDissableCity,
  speciality: booking.setDissableEspeciality,
  central: booking.setDissableCentral,
};

/** What a booking can leave in the store. */
const clearActions: Action[] = [
  // where it came from
  selectUpcomingAppointment({}),
  ImagesProcedures.updateSelectedDetailTreatment({}),
  PhysicalTherapy.updateSelectedDetailTreatment({}),
  SetFavoriteDoctor({}),
  selectAppointmentNotification(null),
  initiatePromotionAppointmentData(null, null),
  multiTherapiesClearAll(),
  booking.reserveMultiTherapyClear(),
  booking.chooseDoctorClearMultiterapy(),
  booking.selectCenterPreview(false),

  // what was chosen
  updateNewVariable(''),
  booking.updateConvenio({}),
  booking.updateSelectSpeciality({}),
  booking.updateSelectReserve({}),
  booking.SchedulingSetCurrentConventionClear(),
  booking.SchedulingSetCurrentCityClear(),
  booking.SchedulingSetCurrentSpecialtyListClear(),
  booking.SchedulingSetCurrentMedicalCenterListClear(),
  booking.SchedulingSetCurrentMedicalCenterClear(),
  booking.SchedulingSetControlEmbarazoClear(),
  booking.SchedulingSetOnlineClear(),
  booking.setMode(''),
  ...Object.values(locks).map((lock) => lock(false)),

  // what the servers said to it; the agreements of one patient are never offered to another
  booking.ComercialSetConventions([]),
  booking.ComercialConventionValidateClear(),
  booking.ComercialConventionBySpecialtyValidateClear(),
  booking.ComercialConventionMensajeConvenioAlertaClear(),
  booking.ComercialMuestraModalConvenioClear(),
  booking.ComercialValidationDateClear(),
  booking.ComercialFilteredSpecialtiesListClear(),
  booking.ComercialRequestTreatmentCompatibleHasEjecutedClear(),
  validationConventionClear(),
  MytreatmentCompatibleTreatmentClear(),
  IntelligentSchedulingConventionValidateClear(),
  IntelligentSchedulingTreatmentSetCompatibleTreatment({}),

  // what the checkout would have paid
  saveEstaPagada('N'),
  saveIdCita(null),
  saveConventionOnly({}),
  saveTratamiento(null),
  saveProcedimiento(null),
];

const dispatchAll = (actions: Action[]) => {
  for (const action of actions) reduxState.dispatch(action);
};

/** Leaves every way of booking, so that nothing of one gets into the next. The chosen patient stays. */
export const leaveBooking = () => dispatchAll(clearActions);

type Start = {
  patient: SelectedPatient;
  /** The code of the way by which the patient has come; all requests of the booking carry it. */
  flow?: string;
  /** Brings the record from which the booking starts: `selectUpcomingAppointment(appointment)`. */
  source?: Action[];
  /** What the source has decided, so that the form doesn't offer it again. */
  locked?: (keyof typeof locks)[];
};

/** Begins a booking on a clean slate. Then open "AppointmentData", which goes on from here. */
export const startBooking = (
  from: Exclude<booking.FromPage, ''>,
  { patient, flow, source = [], locked = [] }: Start,
) => {
  leaveBooking();
  choosePatient(patient);
  dispatchAll([
    ...(flow ? [saveTipoFlujo(flow)] : []),
    ...source,
    ...locked.map((field) => locks[field](true)),
    booking.setFromPageAppoinment(from),
  ]);
};

type Choice = {
  specialty: KnownSpecialty;
  online?: boolean;
  /** Without one the patient books as a private one. */
  convention?: Partial<Convention>;
  centre?: booking.SelectedCentre;
};

/** For whoever reaches the doctors, or priority attention, without the form: chooses what it would have chosen. */
export const chooseWithoutForm = ({ specialty, online = false, convention = {}, centre = {} }: Choice) => {
  const named = Object.keys(convention).length ? { nombreConvenio: '' } : {};
  dispatchAll([
    booking.SchedulingSetOnline(online ? 'S' : 'N'),
    booking.SchedulingSetCurrentSpecialtyList(specialtyOf(specialty, online)),
    booking.SchedulingSetCurrentConvention({ ...defaultConvention, ...named, ...convention }),
    Object.keys(centre).length
      ? booking.SchedulingSetCurrentMedicalCenter(v.parse(MedicalCenterSchema, centre))
      : booking.SchedulingSetCurrentMedicalCenterClear(),
  ]);
};
