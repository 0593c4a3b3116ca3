import type { Modality } from '@/store/assistant/actions';
import type { FromPage } from '@/store/booking/actions';
import type { initialChooseSpecialityState } from '@/store/booking/reducer';
import type { RootState } from '@/store/root';
import type { Code, Convention, SpecialtyList } from '../../data/records';
import { specialtyOf } from '../../modality';

/** What the record of the start says. The form chooses by these codes; an undefined one means that nothing is known. */
export type Start = {
  modality: Modality | '';
  codigoConvenio?: Code;
  codigoCiudad?: Code;
  codigoEspecialidad?: Code;
  nombreEspecialidad?: string;
  codigoSucursal?: Code;
  /** Chosen already, whatever the servers offer. */
  convention?: Convention | null;
  specialty?: SpecialtyList;
  /** The appointment has been paid, with its agreement; undefined when nobody knows. */
  paid?: boolean;
};

type Locks = (start: Start, offered: number, flags: typeof initialChooseSpecialityState) => boolean;
export type Path = {
  start: (state: RootState) => Start;
  /** Nothing of it has been booked before: any modality will do, and the city where most patients go. */
  fresh?: true;
  /** When the agreement of the start is unknown, the patient's first one is chosen. */
  firstConvention?: true;
  /** In another city than before, the first centre is chosen. */
  firstCentre?: true;
  /** A doctor has ordered it: not at centres for priority attention, and its agreement is judged with the service only. */
  ordered?: true;
  /** It may belong to a treatment under way, which is looked for. */
  seeksTreatment?: true;
  locksConvention?: Locks;
  cityLock?: 'dissableCity';
};

/** Appointments, orders and notices call some things by different names. */
type Source = Partial<
  Record<'nombreEspecialidad' | 'esVirtual' | 'esOnline' | 'estaPagada', string | null> &
    Record<'codigoConvenio' | 'idCiudad' | 'codigoSucursal' | 'codigoEspecialidad' | 'idEspecialidad', Code> &
    Record<'codigoServicio' | 'codigoPrestacion', Code>
>;

const modalityOf = (online?: string | null) => (online ? (online === 'N' ? 'Presencial' : 'Virtual') : '');

const codesOf = (source: Source) => ({
  codigoConvenio: source.codigoConvenio ?? null,
  codigoCiudad: source.idCiudad,
  codigoEspecialidad: source.codigoEspecialidad ?? source.idEspecialidad,
  codigoSucursal: source.codigoSucursal,
});

const alone: Locks = (_, offered) => offered < 2;
const always: Locks = () => true;

const retry = {
  start: ({ myAppointments }: RootState): Start => {
    const source = (myAppointments.appointmentHistorySelected ?? {}) as Source;
    return { ...codesOf(source), modality: modalityOf(source.esVirtual) };
  },
  firstConvention: true,
  seeksTreatment: true,
} as const;

const ordered = (sources: (state: RootState) => (object | null)[]): Path => ({
  start: (state) => {
    const source: Source = sources(state).find((one) => one && Object.keys(one).length) ?? {};
    return { ...codesOf(source), modality: 'Presencial', specialty: specialtyOf(source, false) };
  },
  ordered: true,
  locksConvention: always,
});

/** The ways into the form. */
export const paths: Record<Exclude<FromPage, ''>, Path> = {
  SCHEDULING: {
    // at most, a centre has been chosen on the map
    start: ({ Centers: { updateSelectReserve: centre } }) => ({
      modality: '',
      codigoCiudad: centre.codigoCiudad,
      codigoSucursal: centre.codigoSucursal,
    }),
    fresh: true,
    firstConvention: true,
    seeksTreatment: true,
    locksConvention: (_, offered, { dissableConvention }) => offered < 2 || dissableConvention,
  },
  INTELLIGENT_SCHEDULING: {
    start: ({ intelligentScheduling: assistant, Centers }) => ({
      modality: assistant.currentTabTitle,
      convention: assistant.currentConvention,
      codigoCiudad: Centers.updateSelectReserve.codigoCiudad,
      codigoEspecialidad: assistant.currentSpecialty?.codigoEspecialidad,
      codigoSucursal: assistant.currentSuggestion?.idSucursal,
    }),
    fresh: true,
    seeksTreatment: true,
  },
  RESCHEDULE: {
    start: ({ myAppointments }) => {
      const source: Source = myAppointments.upcomingAppointmentSelected ?? {};
      const paid = source.estaPagada ? source.estaPagada !== 'N' : undefined;
      return { ...codesOf(source), modality: modalityOf(source.esVirtual), paid };
    },
    firstCentre: true,
    locksConvention: ({ paid }) => paid !== false,
  },
  NEW_SCHEDULING: retry,
  FAVOURITE_DOCTOR: { ...retry, locksConvention: alone, cityLock: 'dissableCity' },
  TREATMENT: ordered(({ imagesProcedures, physicalTherapy }) => [
    imagesProcedures.treatmentSelected,
    physicalTherapy.treatmentSelected,
  ]),
  MULTI_TREATMENT: ordered(({ multipleTherapies }) => [multipleTherapies.treatmentTherapiesSelected]),
  NOTIFICATION: {
    start: ({ notifications }) => {
      const source: Source = notifications.selectAppointmentNotification ?? {};
      const modality = modalityOf(source.esOnline ?? 'N');
      const specialty = modality === 'Virtual' ? specialtyOf(source, true) : undefined;
      return { ...codesOf(source), modality, specialty };
    },
    locksConvention: always,
  },
};
