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

const questions = {
  conventions: async ({ patient, codigoRastreo }: Form, ask: Ask) => {
    const { numeroIdentificacion, tipoIdentificacion } = patient;
    const found = await ask(
      booking.ComercialConvention(
        numeroIdentificacion,
        tipoIdentificacion,
        1,
        'CREDITO_SERVICIOS',
        'N',
        'N',
        codigoRastreo,
      ),
      ComercialActions.conventionSuccess,
    );
    return found && orDefault(found);
  },
  cities: ({ patient, codigoRastreo }: Form, ask: Ask) =>
    ask(booking.SchedulingCities(1, patient.numeroPaciente, 'true', codigoRastreo), scheduleActions.citiesSuccess),
  specialties: (form: Form, ask: Ask) =>
    ask(
      booking.SchedulingSpecialitiesList(1, modalidadOf(form), form.codigoRastreo),
      scheduleActions.specialtiesListSuccess,
    ),
  centres: ({ path, patient, city, specialty, codigoRastreo }: Form, ask: Ask) =>
    city && specialty
      ? ask(
          booking.SchedulingMedicalCenter(
            1,
            city.codigoPais,
            city.codigoProvincia,
            city.codigoCiudad,
            specialty.codigoEspecialidad,
            String(!path.ordered),
            patient.numeroPaciente,
            codigoRastreo,
          ),
          scheduleActions.medicalCenterSuccess,
        )
      : undefined,
  cityCentres: ({ path, patient, city, specialty, codigoRastreo }: Form, ask: Ask) =>
    path.fresh && city && !specialty
      ? ask(
          booking.SchedulingMedicalCenterList(1, city.idCiudadCompuesto, patient.numeroPaciente, codigoRastreo),
          scheduleActions.medicalCenterListSuccess,
        )
      : undefined,
  verdict: (form: Form, ask: Ask) => {
    const { path, modality, convention, codigoRastreo } = form;
    const isPrivate = convention?.nombreConvenio === defaultConvention.nombreConvenio;
    return modality && convention && !isPrivate && !path.ordered
      ? ask(
          booking.ComercialConventionValidate(
            1,
            false,
            convention.codigoConvenio,
            modalidadOf(form),
            '',
            '',
            codigoRastreo,
          ),
          ComercialActions.conventionValidateSuccess,
        )
      : undefined;
  },
};

/**
 * Asks for what the form still lacks, and chooses from the answers what the patient hasn't chosen himself. `wanted` is a
 * list that he wants to see although something has been chosen from it.
 */
export const fill = async (form: Form, ask: Ask, wanted?: Offer): Promise<Form> => {
  const inPerson = !isVirtual(form);
  const [conventions, cities, specialties] = await Promise.all([
    !form.conventions && (!form.convention || wanted === 'conventions') ? questions.conventions(form, ask) : undefined,
    !form.cities && inPerson ? questions.cities(form, ask) : undefined,
    !form.specialties && (!form.specialty || wanted === 'specialties') ? questions.specialties(form, ask) : undefined,
  ]);
  const next: Form = {
    ...form,
    conventions: conventions ?? form.conventions,
    cities: cities ?? form.cities,
    specialties: specialties ?? form.specialties,
    convention: form.convention ?? getConvenio(form, conventions),
    city: form.city ?? getCityPreferedOrDefault(form, cities),
    specialty: form.specialty ?? getSpecialty(form, specialties),
  };

  const [centres, cityCentres, verdict] = await Promise.all([
    !next.centres && inPerson ? questions.centres(next, ask) : undefined,
    !next.cityCentre && inPerson ? questions.cityCentres(next, ask) : undefined,
    !next.checked ? questions.verdict(next, ask) : undefined,
  ]);
  const filled: Form = {
    ...next,
    centres: centres ?? next.centres,
    centre: next.centre ?? getSelectMedicalCenter(next, centres),
    cityCentre: next.cityCentre ?? getSelectMedicalCenterList(next, cityCentres),
    checked: next.checked || !!verdict,
  };
  return verdict?.permiteReserva === 'N' ? withRefusal(filled, verdict) : filled;
};
