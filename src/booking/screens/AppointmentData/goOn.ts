/*
 * Decides where a completed form leads, and prepares the store for the next screen. `goOn` asks
 * one thing after another and stops at the first refusal or missing answer; `handOver` then turns
 * the form and the resulting `Way` into actions. Neither navigates, and `handOver` only returns
 * its actions, so the caller has to dispatch them before it changes the screen.
 */
import { MyAppointmentsActions, postValidationConvention } from '@/store/appointments/actions';
import * as booking from '@/store/booking/actions';
import { updateNewVariable } from '@/store/family/actions';
import type { Action } from '@/store/kit';
import {
  MyTreatmentsActions,
  MytreatmentCompatibleTreatment,
  MytreatmentCompatibleTreatmentClear,
} from '@/store/treatments/actions';
import type { CompatibleTreatment, ConventionValidate } from '../../data/records';
import { isUrgent } from '../../parts/CentreCard';
import type { Ask } from './fill';
import { bookedService, type Form, isVirtual, modalidadOf } from './form';

/**
 * The treatment travels with its question, so that the dialog can show what was found.
 */
export type Question = { about: 'pregnancy' } | { about: 'treatment'; treatment: CompatibleTreatment };
/** Puts a question to the patient; null when he closes it without an answer. */
export type Confirm = (question: Question) => Promise<boolean | null>;

export type Way = {
  to: 'ChooseDoctor' | 'KYU';
  controlEmbarazo: 'S' | 'N' | null;
  /** The appointment belongs to the treatment that has been found. */
  treated: boolean;
};
/**
 * Undefined means stay on the form without a further word; whoever supplied `ask` reports the
 * failed requests.
 */
type Outcome = Way | { refused: ConventionValidate } | 'needs an order' | undefined;

/**
 * From a complete form to the doctors, past the agreement, the insurer and the patient himself. Undefined when one of them
 * has given no answer.
 */
export const goOn = async (form: Form, ask: Ask, confirm: Confirm): Promise<Outcome> => {
  const { path, patient, convention, specialty, centre, codigoRastreo } = form;
  const service = bookedService(form);
  if (!service || !specialty || !convention) return;
  const { codigoServicio, codigoPrestacion } = service;
  const { codigoConvenio } = convention;
  const idPaciente = Number(patient.numeroPaciente);

  // `fill` has checked the agreement without a service. This check names the service and its
  // procedure, so an agreement that passed there can still be refused here.
  const verdict = await ask(
    booking.ComercialConventionBySpacialtyValidate(
      1,
      false,
      codigoConvenio,
      modalidadOf(form),
      codigoServicio,
      codigoPrestacion,
      codigoRastreo,
    ),
    booking.ComercialActions.ComercialConventionBySpecialtyValidateSuccess,
  );
  if (!verdict) return;
  // Anything but 'S' counts as a refusal, a missing value included.
  if (verdict.permiteReserva !== 'S') return { refused: verdict };

  const way: Way = { to: 'ChooseDoctor', controlEmbarazo: null, treated: false };
  // Filters the search for a treatment by patient, unless the insurer's branch below empties it.
  let filtered = patient.numeroPaciente;
  if (convention.aplicaVerificacionConvenio === 'S') {
    const insurer = await ask(
      postValidationConvention({
        idCliente: convention.idCliente ?? '',
        codigoEspecialidad: specialty.codigoEspecialidad,
        codigoTipoAtencion: specialty.codigoTipoAtencion ?? '',
        idPaciente,
      }),
      MyAppointmentsActions.PostValidationConventionSuccess,
    );
    if (!insurer) return;
    if (insurer.requiereControlEmbarazo) {
      const pregnancy = await confirm({ about: 'pregnancy' });
      // Closing the question ends the attempt, whereas "no" is an answer and goes on with 'N'.
      if (pregnancy === null) return;
      way.controlEmbarazo = pregnancy ? 'S' : 'N';
    } else if (isVirtual(form)) filtered = ''; // the servers then look for the treatment without this filter
  }
  // Such a path ends before the centre's urgency and the need for an order are looked at, and
  // `treated` stays false.
  if (!path.seeksTreatment) return way;

  const treatment = await ask(
    MytreatmentCompatibleTreatment(1, idPaciente, codigoPrestacion, codigoServicio, codigoConvenio, filtered, 'N'),
    MyTreatmentsActions.MytreatmentcompatibleTreatmentSuccess,
  );
  // Undefined is a request without an answer; null is an answer that found no treatment, and goes
  // on.
  if (treatment === undefined) return;
  // Comes before the question and the order check, so an urgent centre needs neither. `treated` is
  // still false in `way`.
  if (centre && isUrgent(centre)) return { ...way, to: 'KYU' };
  // A treatment without a code is taken as none, and the patient isn't asked.
  const treated = treatment?.codigoTratamiento ? await confirm({ about: 'treatment', treatment }) : false;
  if (treated === null) return;
  // With requiereOrden 'S', a patient who declines the treatment gets 'needs an order'; with 'N'
  // he goes on to the doctors with `treated` false.
  return treated || specialty.requiereOrden === 'N' ? { ...way, treated } : 'needs an order';
};

/**
 * A null choice sends the clearing action rather than nothing, so that a value from an earlier
 * booking isn't taken for this one.
 */
const put = <T>(choice: T | null, set: (choice: T) => Action, clear: () => Action) =>
  choice === null ? clear() : set(choice);

/** What the doctor screen, priority attention and the checkout read of the form. */
export const handOver = (form: Form, { controlEmbarazo, treated }: Way): Action[] => {
  // The treatment is cleared unless the patient has accepted it, since the search in `goOn` may
  // have found one that he declined.
  const { convention, city, specialty, centre } = form;
  const online = isVirtual(form) ? 'S' : 'N';
  return [
    updateNewVariable(online),
    booking.SchedulingSetOnline(online),
    put(convention, booking.SchedulingSetCurrentConvention, booking.SchedulingSetCurrentConventionClear),
    put(city, booking.SchedulingSetCurrentCity, booking.SchedulingSetCurrentCityClear),
    put(specialty, booking.SchedulingSetCurrentSpecialtyList, booking.SchedulingSetCurrentSpecialtyListClear),
    put(centre, booking.SchedulingSetCurrentMedicalCenter, booking.SchedulingSetCurrentMedicalCenterClear),
    put(controlEmbarazo, booking.SchedulingSetControlEmbarazo, booking.SchedulingSetControlEmbarazoClear),
    ...(treated ? [] : [MytreatmentCompatibleTreatmentClear()]),
    booking.ComercialSetValidationDate({}),
    booking.chooseDoctorIsMultiterapy(form.fromPage === 'MULTI_TREATMENT'),
  ];
};
