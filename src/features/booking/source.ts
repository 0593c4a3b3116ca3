import { RequestError } from '@/core/answer';
import { loweCaseWord } from '@/core/texts';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import type { BookingSource, MovedAppointment, OrderedLine } from '@/store/booking/source';
import { familyGroup, type SelectedPatient } from '@/store/family/actions';
import { patientOrUser, selectHimself } from '@/store/family/selectors';
import { request } from '@/store/request';
import type { RootState } from '@/store/root';
import { stable } from '@/store/stable';
import type { Code } from './data/records';
import { unknownPatient } from './texts';

const lineOf = (appointment: MovedAppointment): OrderedLine => ({
  ...appointment,
  pacPacNumero: appointment.numeroPaciente,
  codigoEspecialidad: appointment.idEspecialidad,
  nombreEspecialidad: appointment.especialidad,
  idOrden: appointment.numeroOrden || null,
  codigoEmpresa: Number(appointment.codigoEmpresaOrden) || appointment.codigoEmpresa,
  modalidad: 'PRESENCIAL',
  esPagada: appointment.estaPagada,
  detalleReserva: {
    codigoReserva: appointment.idCita,
    secuenciaTransaccion: appointment.secuenciaTransaccion,
    esEmbarazada: appointment.esEmbarazada,
  },
});

/** A therapy, an image or a procedure is moved as the line of its order, whichever list it was opened from. */
export const normalised = (source: BookingSource): BookingSource => {
  if (source.kind !== 'reschedule') return source;
  const { esTerapia, esImagen, esProcedimientos } = source.appointment;
  const ordered = [esTerapia, esImagen, esProcedimientos].includes('S');
  return ordered ? { kind: 'line', line: lineOf(source.appointment) } : source;
};

type Named = Pick<OrderedLine, 'nombrePaciente' | 'numeroIdentificacion' | 'tipoIdentificacion'>;

const wordsOf = (...names: (string | null | undefined)[]) => loweCaseWord(names.join(' ')).split(/\s+/);

/** A name may lack the second names, and begin with the surnames. One word that isn't the person's makes it another's. */
const isCalled = (person: SelectedPatient, name: string | null | undefined) => {
  const { primerNombre, segundoNombre, primerApellido, segundoApellido } = person;
  const given = wordsOf(name);
  const own = wordsOf(primerNombre, segundoNombre, primerApellido, segundoApellido);
  const required = wordsOf(primerNombre, primerApellido);
  return !!name && required.every((word) => given.includes(word)) && given.every((word) => own.includes(word));
};

/** A record that doesn't give the patient's document is completed from the family group, never from another person. */
const namedPatient = (state: RootState, record: Named, code: Code | undefined): SelectedPatient => {
  const { numeroIdentificacion, tipoIdentificacion, nombrePaciente } = record;
  const number = Number(code);
  const himself = selectHimself(state);
  if (!numeroIdentificacion && !number && isCalled(himself, nombrePaciente)) return himself;
  const known = [himself, ...state.familyGroup.familiarList].find((one) =>
    numeroIdentificacion
      ? one.numeroIdentificacion === numeroIdentificacion
      : !!number && Number(one.numeroPaciente) === number,
  );
  return {
    ...known,
    numeroIdentificacion: numeroIdentificacion || known?.numeroIdentificacion || '',
    tipoIdentificacion: (numeroIdentificacion && Number(tipoIdentificacion)) || known?.tipoIdentificacion || 2,
    numeroPaciente: number ? String(code) : (known?.numeroPaciente ?? null),
    nombrePaciente: nombrePaciente ?? known?.nombrePaciente ?? null,
  };
};

/** Whom a booking is for. */
export const patientOfSource = (state: RootState, source: BookingSource): SelectedPatient => {
  switch (source.kind) {
    case 'reschedule':
    case 'repeat':
      return namedPatient(state, source.appointment, source.appointment.numeroPaciente);
    case 'line':
    case 'therapies':
      return namedPatient(state, source.line, source.line.pacPacNumero);
    case 'notification':
    case 'pendingPayment': {
      const { numeroIdentificacion, idPaciente, nombrePaciente } = source.notification;
      // The inbox is the user's, and so is what names nobody.
      const named = numeroIdentificacion || Number(idPaciente) || nombrePaciente;
      return named ? namedPatient(state, source.notification, idPaciente) : selectHimself(state);
    }
    case 'favourite':
      return selectHimself(state);
    default:
      return source.patient;
  }
};

/**
 * The patient of a record that may not give his document. Reads the family group
 * when that may help, and throws when nobody knows him.
 */
export const findPatient = async (source: BookingSource) => {
  const current = () => patientOfSource(reduxState.getState(), source);
  if (!current().numeroIdentificacion && current().numeroPaciente)
    await request(familyGroup({ identificacion: selectUserId(reduxState.getState()) }));
  const patient = current();
  if (!patient.numeroIdentificacion) throw new RequestError(unknownPatient);
  return patient;
};

/** The patient of the booking under way, whoever another screen has selected since it began. */
export const bookingPatient = stable((state) => {
  const { source } = state.scheduling;
  const patient = source ? patientOfSource(state, source) : state.familyGroup.updateSelectFamiliar;
  const { numeroIdentificacion, numeroPaciente, nombrePaciente } = patient;
  // A relative whose document nobody knows is not the user: the servers refuse him, where they would book the wrong person.
  if (!numeroIdentificacion && (source || numeroPaciente))
    return {
      numeroIdentificacion: '',
      tipoIdentificacion: 0,
      numeroPaciente: numeroPaciente ?? '',
      nombre: nombrePaciente ?? '',
    };
  return patientOrUser(state, patient);
});
