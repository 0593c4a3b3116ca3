/*
 * Completes an appointment form with the lists and defaults that it lacks. `fill` runs two chains
 * side by side, one for the agreement and one for the place, and within each the later questions
 * use what the earlier answers have led to. A question gives undefined when it needn't be asked or
 * got no answer, and the form then keeps what it had. The form passed in is never changed; the
 * caller has to take the one returned.
 */
import * as booking from '@/store/booking/actions';
import { defaultConvention, orDefault } from '@/store/booking/agreements';
import type { Action, Type } from '@/store/kit';
import {
  type Form,
  getCityPreferedOrDefault,
  getConvenio,
  getSelectMedicalCenter,
  getSelectMedicalCenterList,
  getSpecialty,
  isVirtual,
  modalidadOf,
  type Offer,
  withRefusal,
} from './form';

/** Sends a request and waits for its own answer; undefined when there is none. */
export type Ask = <P>(request: Action, success: Type<P>) => Promise<P | undefined>;

const { ComercialActions, scheduleActions } = booking;

/** Each is asked while the form lacks its answer. What has come with the start of the booking needs no list. */
const questions = {
  // Undefined conventions have not been asked for yet; null means that an earlier round brought
  // none. Null therefore stops further requests until the patient opens the list himself.
  conventions: async ({ patient, codigoRastreo, ...form }: Form, ask: Ask, wanted?: Offer) => {
    if (form.conventions) return;
    if (wanted !== 'conventions' && (form.convention || form.conventions === null)) return;
    const { numeroIdentificacion: number, tipoIdentificacion: kind } = patient;
    const found = await ask(
      booking.ComercialConvention(number, kind, 1, 'CREDITO_SERVICIOS', 'N', 'N', codigoRastreo),
      ComercialActions.conventionSuccess,
    );
    // A missing answer stays undefined and isn't replaced by the default list.
    return found && orDefault(found);
  },
  cities: async (form: Form, ask: Ask) => {
    if (form.cities || isVirtual(form)) return;
    const asked = booking.SchedulingCities(1, form.patient.numeroPaciente, 'true', form.codigoRastreo);
    return ask(asked, scheduleActions.citiesSuccess);
  },
  // In a virtual booking a chosen specialty makes the list needless until the patient wants to see
  // it. In person the list is fetched even so.
  specialties: async (form: Form, ask: Ask, wanted?: Offer) => {
    if (form.specialties || (form.specialty && isVirtual(form) && wanted !== 'specialties')) return;
    const asked = booking.SchedulingSpecialitiesList(1, modalidadOf(form), form.codigoRastreo);
    return ask(asked, scheduleActions.specialtiesListSuccess);
  },
  // Needs both a city and a specialty, which is why `withPlace` asks it in its second round. An
  // ordered path sends 'false' for the priority flag, other paths 'true'.
  centres: async (form: Form, ask: Ask) => {
    const { path, patient, city, specialty, codigoRastreo } = form;
    if (form.centres || isVirtual(form) || !city || !specialty) return;
    const asked = booking.SchedulingMedicalCenter(
      1,
      city.codigoPais,
      city.codigoProvincia,
      city.codigoCiudad,
      specialty.codigoEspecialidad,
      String(!path.ordered),
      patient.numeroPaciente,
      codigoRastreo,
    );
    return ask(asked, scheduleActions.medicalCenterSuccess);
  },
  // The counterpart of `centres` for a form that has a city but no specialty yet. As one demands a
  // specialty and the other its absence, a round never asks both.
  cityCentres: async (form: Form, ask: Ask) => {
    const { path, patient, city, codigoRastreo } = form;
    if (form.cityCentre || isVirtual(form) || !city || form.specialty || !path.fresh) return;
    const asked = booking.SchedulingMedicalCenterList(1, city.idCiudadCompuesto, patient.numeroPaciente, codigoRastreo);
    return ask(asked, scheduleActions.medicalCenterListSuccess);
  },
  verdict: async ({ path, checked, modality, convention, codigoRastreo }: Form, ask: Ask) => {
    if (checked || !convention || path.ordered) return;
    // A form without a modality is asked about as 'ONLINE' too; `withAgreement` then ignores a
    // refusal.
    const way = modality === 'Presencial' ? 'PRESENCIAL' : 'ONLINE';
    const asked = booking.ComercialConventionValidate(1, false, convention.codigoConvenio, way, '', '', codigoRastreo);
    return ask(asked, ComercialActions.conventionValidateSuccess);
  },
};

/**
 * The agreement has to be settled first, since the verdict is asked about `next` and not about the
 * form that came in.
 */
const withAgreement = async (form: Form, ask: Ask, wanted?: Offer): Promise<Form> => {
  const conventions = await questions.conventions(form, ask, wanted);
  const convention = form.convention ?? getConvenio(form, conventions);
  const next = { ...form, conventions: conventions ?? form.conventions ?? null, convention };
  const verdict = await questions.verdict(next, ask);
  // Without a verdict `checked` stays false, so the next filling asks again.
  const checked = { ...next, checked: next.checked || !!verdict };
  // Before a modality is chosen nothing is refused, and a private patient never is.
  const binds = form.modality && convention?.nombreConvenio !== defaultConvention.nombreConvenio;
  // Only an explicit 'N' refuses here. `goOn` is stricter and lets nothing but 'S' pass.
  return binds && verdict?.permiteReserva === 'N' ? withRefusal(checked, verdict) : checked;
};

const withPlace = async (form: Form, ask: Ask, wanted?: Offer): Promise<Form> => {
  // Neither list depends on the other, so they are fetched together.
  const [cities, specialties] = await Promise.all([
    questions.cities(form, ask),
    questions.specialties(form, ask, wanted),
  ]);
  const next = {
    ...form,
    cities: cities ?? form.cities,
    specialties: specialties ?? form.specialties,
    city: form.city ?? getCityPreferedOrDefault(form, cities),
    specialty: form.specialty ?? getSpecialty(form, specialties),
  };
  // Asked with `next`, so that a city or specialty chosen a moment ago already counts; with `form`
  // the centres would wait for another filling.
  const [centres, cityCentres] = await Promise.all([questions.centres(next, ask), questions.cityCentres(next, ask)]);
  return {
    ...next,
    centres: centres ?? next.centres,
    centre: next.centre ?? getSelectMedicalCenter(next, centres),
    cityCentre: next.cityCentre ?? getSelectMedicalCenterList(next, cityCentres),
  };
};

/**
 * Asks for what the form lacks, and chooses from the answers what the patient hasn't chosen himself. `wanted` is a list
 * that he wants to see although something has been chosen from it.
 */
export const fill = async (form: Form, ask: Ask, wanted?: Offer): Promise<Form> => {
  // Both chains start from the same form and know nothing of each other's changes.
  const [{ conventions, convention, checked, refused }, placed] = await Promise.all([
    withAgreement(form, ask, wanted),
    withPlace(form, ask, wanted),
  ]);
  // `placed` still carries the old agreement fields, so these four are laid over it. Another field
  // changed by `withAgreement` would be lost unless it is added here.
  return { ...placed, conventions, convention, checked, refused };
};
