import type { Modality } from '@/store/assistant/actions';
import type { BookingSource } from '@/store/booking/source';
import { type CityCodes, placeOf } from '../../cities';
import type { Code, Convention, SpecialtyList } from '../../data/records';
import { specialtyOf } from '../../modality';

/** What the source of the booking says. The form chooses by these codes; an undefined one means that nothing is known. */
export type Start = CityCodes & {
  modality: Modality | '';
  codigoConvenio?: Code;
  codigoEspecialidad?: Code;
  nombreEspecialidad?: string;
  codigoSucursal?: Code;
  /** Chosen already, whatever the servers offer. */
  convention?: Convention | null;
  specialty?: SpecialtyList;
  /** The appointment has been paid, with its agreement; undefined when nobody knows. */
  paid?: boolean;
};

export type Path = {
  /** Nothing of it has been booked before: any modality will do, and the city where most patients go. */
  fresh?: true;
  /** When the agreement of the start is unknown, the patient's first one is chosen. */
  firstConvention?: true;
  /** In another city than before, the first centre is chosen. */
  firstCentre?: true;
  /** A doctor has ordered it: its agreement is judged with the service only. */
  ordered?: true;
  /** It may belong to a treatment under way, which is looked for. */
  seeksTreatment?: true;
  /** Centres for priority attention are not offered. */
  ordinaryCentres?: true;
  /** The only path on which the patient chooses the specialty. */
  anySpecialty?: true;
  /** When the agreement can't be changed: it is the source's, or the patient's only one. */
  locksConvention?: 'source' | 'alone';
  locksCity?: true;
};

type Located = Partial<
  Record<'codigoConvenio' | 'idPais' | 'idProvincia' | 'idCiudad' | 'codigoSucursal' | 'codigoEspecialidad', Code>
>;

const modalityOf = (online?: string | null) => (online ? (online === 'N' ? 'Presencial' : 'Virtual') : '');

const codesOf = (record: Located) => ({
  ...placeOf(record),
  codigoConvenio: record.codigoConvenio,
  codigoEspecialidad: record.codigoEspecialidad,
  codigoSucursal: record.codigoSucursal,
});

/** The ways into the form. Null for a source that never passes it. */
export const entryOf = (source: BookingSource): { path: Path; start: Start } | null => {
  switch (source.kind) {
    case 'new':
      return {
        path: {
          fresh: true,
          firstConvention: true,
          seeksTreatment: true,
          anySpecialty: true,
          locksConvention: 'alone',
        },
        start: {
          modality: '',
          codigoConvenio: source.codigoConvenio,
          codigoPais: source.centre?.codigoPais,
          codigoProvincia: source.centre?.codigoProvincia,
          codigoCiudad: source.centre?.codigoCiudad,
          codigoSucursal: source.centre?.codigoSucursal,
        },
      };
    case 'assistant': {
      const { online, convention, codigoEspecialidad, codigoSucursal } = source;
      return {
        path: { fresh: true, seeksTreatment: true },
        start: { modality: online ? 'Virtual' : 'Presencial', convention, codigoEspecialidad, codigoSucursal },
      };
    }
    case 'reschedule': {
      const { estaPagada, esVirtual, idEspecialidad } = source.appointment;
      const paid = estaPagada ? estaPagada !== 'N' : undefined;
      return {
        path: { firstCentre: true, locksConvention: paid === false ? undefined : 'source' },
        start: {
          ...codesOf(source.appointment),
          codigoEspecialidad: idEspecialidad,
          modality: modalityOf(esVirtual),
          paid,
        },
      };
    }
    case 'repeat':
      return {
        path: { firstConvention: true, seeksTreatment: true },
        start: { ...codesOf(source.appointment), modality: modalityOf(source.appointment.esVirtual) },
      };
    case 'favourite':
      return {
        path: { firstConvention: true, seeksTreatment: true, locksConvention: 'alone', locksCity: true },
        start: { ...codesOf(source.doctor), modality: modalityOf(source.doctor.esOnline) },
      };
    case 'line':
    case 'therapies':
      return {
        path: { ordered: true, ordinaryCentres: true, locksConvention: 'source' },
        start: {
          ...codesOf(source.line),
          // An order that names no agreement is a private one.
          codigoConvenio: source.line.codigoConvenio ?? null,
          modality: 'Presencial',
          specialty: specialtyOf(source.line, false),
        },
      };
    case 'notification': {
      const { notification } = source;
      const modality = modalityOf(notification.esOnline ?? 'N');
      const known = specialtyOf(notification, modality === 'Virtual');
      // One in person, or one without its codes, is looked up in the list.
      const specialty = known.modalidadPrestacionAgenda.online ? known : undefined;
      return {
        path: { ordinaryCentres: true, locksConvention: 'source' },
        start: { ...codesOf(notification), modality, specialty },
      };
    }
    default:
      return null;
  }
};
