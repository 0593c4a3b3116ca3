import type { FromPage } from '@/store/booking/actions';
import { defaultConvention } from '@/store/booking/agreements';
import type { RootState } from '@/store/root';
import { citiesAt, cityKey } from '../../cities';
import type {
  City,
  Code,
  Convention,
  ConventionValidate,
  MedicalCenter,
  MedicalCenterList,
  SpecialtyList,
} from '../../data/records';
import { serviceOf } from '../../modality';
import { bookingPatient } from '../../source';
import { entryOf, type Path, type Start } from './paths';

/** The form as the patient sees it. The store learns of it when he goes on to the doctors. */
export type Form = {
  fromPage: FromPage;
  path: Path;
  start: Start;
  patient: ReturnType<typeof bookingPatient>;
  codigoRastreo: string | null;

  modality: Start['modality'];
  convention: Convention | null;
  city: City | null;
  specialty: SpecialtyList | null;
  centre: MedicalCenter | null;
  /** Stands for the centre until a specialty tells which ones have hours for it. */
  cityCentre: MedicalCenterList | null;

  /**
   * This and the following lists are what the servers offer this patient, once they have been asked. Null when it could
   * not be read: who pays is chosen by the patient then, who asks again by opening the field.
   */
  conventions?: Convention[] | null;
  cities?: City[];
  specialties?: SpecialtyList[];
  centres?: MedicalCenter[];

  /** What the insurer says of the agreement in this modality; null once it has been acted on. */
  verdict?: ConventionValidate | null;
  /** Why an agreement can't be used, until the patient has read it. */
  refused?: ConventionValidate;
};

export type Offer = 'conventions' | 'cities' | 'specialties' | 'centres';

/** Null when no booking has been started. */
export const begin = (state: RootState): Form | null => {
  const { fromPage, source } = state.scheduling;
  const entry = source && entryOf(source);
  if (!entry) return null;
  const { path, start } = entry;
  return {
    fromPage,
    path,
    start,
    patient: bookingPatient(state),
    codigoRastreo: state.versionControl.codigoRastreo,
    modality: start.modality,
    convention: start.convention ?? null,
    specialty: start.specialty ?? null,
    city: null,
    centre: null,
    cityCentre: null,
  };
};

// What the form chooses for the patient from a list that has arrived.

const plain = (code: Code) => (Number(code) === 0 ? null : Number(code) || code);
/** Codes come as numbers or as texts. Null and 0 are one code, that of private patients; undefined is like no other. */
const same = (one: Code | undefined, other: Code | undefined) =>
  one !== undefined && other !== undefined && plain(one) === plain(other);

export const getConvenio = ({ path, start }: Form, conventions: Convention[] = []) => {
  const known = conventions.find((one) => same(one.codigoConvenio, start.codigoConvenio));
  if (known) return known;
  // The list of an insured patient may offer no way to book a private order privately.
  if (path.ordered && same(start.codigoConvenio, null)) return defaultConvention;
  const uninsured = start.codigoConvenio === undefined && conventions.every((one) => same(one.codigoConvenio, null));
  return ((path.firstConvention || uninsured) && conventions[0]) || null;
};

/** The cities that the start may mean, each once. */
const startCities = ({ start, cities = [] }: Form) => new Set(citiesAt(cities, start).map(cityKey));
const isInStartCity = (form: Form) => !!form.city && startCities(form).has(cityKey(form.city));

export const getCityPreferedOrDefault = ({ path, start }: Form, cities: City[] = []) => {
  const [known] = citiesAt(cities, start);
  if (known || !path.fresh) return known ?? null;
  return (start.codigoCiudad === undefined && cities.find((one) => one.esDefault)) || cities[0] || null;
};

export const getSpecialty = ({ start }: Form, specialties: SpecialtyList[] = []) =>
  specialties.find((one) => one.nombreEspecialidad === start.nombreEspecialidad) ??
  specialties.find((one) => same(one.codigoEspecialidad, start.codigoEspecialidad)) ??
  null;

export const getSelectMedicalCenterList = ({ start }: Form, centres: MedicalCenterList[] = []) => {
  const known = centres.find((one) => same(one.codigoSucursal, start.codigoSucursal));
  // Whoever comes from another place on the map looks for a centre himself.
  if (known || start.codigoCiudad !== undefined) return known ?? null;
  return centres.find((one) => one.esPreferida === 'S') ?? centres[0] ?? null;
};

export const getSelectMedicalCenter = (form: Form, centres: MedicalCenter[] = []) => {
  const { path, start } = form;
  const open = centres.filter((one) => !one.sucursalSinAgenda);
  const moved = !isInStartCity(form);
  return (
    open.find((one) => same(one.codigoSucursal, start.codigoSucursal)) ??
    ((path.firstCentre && moved && open[0]) || null)
  );
};

// What follows from a choice of the patient.

const withoutCentre = (form: Form): Form => ({ ...form, centres: undefined, centre: null, cityCentre: null });
/** The centre is chosen again if it is among the next ones too. */
const withCentreInMind = (form: Form): Form => {
  const { codigoSucursal = form.start.codigoSucursal } = form.centre ?? form.cityCentre ?? {};
  return withoutCentre({ ...form, start: { ...form.start, codigoSucursal } });
};

export const withModality = (form: Form, modality: Form['modality']): Form => {
  const next = { ...form, modality };
  // Until he chooses, the form is filled for an appointment in person.
  if (isVirtual(next) === isVirtual(form)) return next;
  // Each modality has specialties of its own, under the same names.
  const start = { ...form.start, nombreEspecialidad: form.specialty?.nombreEspecialidad };
  return withCentreInMind({ ...next, start, verdict: undefined, specialties: undefined, specialty: null });
};
export const withConvention = (form: Form, convention: Convention): Form => ({
  ...form,
  convention,
  verdict: undefined,
});
export const withCity = (form: Form, city: City): Form =>
  form.city && cityKey(city) === cityKey(form.city) ? form : { ...withoutCentre(form), city };
export const withSpecialty = (form: Form, specialty: SpecialtyList): Form => ({
  ...withCentreInMind(form),
  specialty,
});
export const withCentre = (form: Form, centre: MedicalCenter): Form => ({ ...form, centre });
export const withRefusal = (form: Form, refused: ConventionValidate): Form => ({
  ...form,
  refused,
  convention: form.path.ordered || form.start.paid ? form.convention : null,
});

export const isVirtual = ({ modality }: Pick<Form, 'modality'>) => modality === 'Virtual';
export const modalidadOf = (form: Form) => (isVirtual(form) ? 'ONLINE' : 'PRESENCIAL');

export const shownCentre = ({ specialty, centre, cityCentre }: Form) => (specialty ? centre : cityCentre);

/** The service that is booked; none where the specialty isn't offered in this modality. */
export const bookedService = (form: Form) => {
  const service = serviceOf(form.specialty, isVirtual(form) ? 'S' : 'N');
  return service?.codigoServicio && service.codigoPrestacion ? service : null;
};

/** The names of the fields that the patient still has to fill in. */
export const validadorSeleccionModalidad = (form: Form) => {
  const inPerson = !isVirtual(form);
  const missing = {
    'Modalidad de la cita': !form.modality,
    Convenio: !form.convention,
    Ciudad: inPerson && !form.city,
    Especialidad: !bookedService(form),
    'Central medica': inPerson && !shownCentre(form),
  };
  return Object.entries(missing).flatMap(([name, lacks]) => (lacks ? name : []));
};

/** The source's specialty isn't offered in this modality. No other may take its place: the checkout reserves that one. */
export const isUnbookable = (form: Form) =>
  !form.path.anySpecialty && !bookedService(form) && !!(form.specialty ?? form.specialties);

/** What the patient can't change. What he has chosen himself stays open, or a wrong choice would be a dead end. */
export const locksOf = (form: Form) => {
  const { path, start, convention, conventions } = form;
  return {
    modality: !path.fresh && !!start.modality,
    convention:
      !!convention &&
      (path.locksConvention === 'alone'
        ? (conventions?.length ?? 0) < 2
        : path.locksConvention === 'source' && same(convention.codigoConvenio, start.codigoConvenio)),
    city: !!path.locksCity && isInStartCity(form) && startCities(form).size === 1,
    specialty: !path.anySpecialty,
  };
};
