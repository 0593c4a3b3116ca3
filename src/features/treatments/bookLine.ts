import { checkInsurer, chooseWithoutForm, startBookingFrom } from '@/features/booking';
import { createPreTransaction, openPayment } from '@/features/payments';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectReservationChanges } from '@/store/booking/selectors';
import { subjectOf } from '@/store/payments/charges';
import {
  selectTreatmentTherapies,
  setMaximumAgendaQuantity,
  setTherapyListType,
} from '@/store/treatments/multipleTherapies';
import type { BookableLine, LineAgreement } from './data/records';

const defaultMaximum = 5;

/** A line as the booking takes it. Only a change of date carries the reservation, which the new one replaces. */
export const bookingCopy = (line: BookableLine, agreement: LineAgreement, change: boolean): BookableLine => ({
  ...line,
  codigoConvenio: agreement?.codigoConvenio || null,
  detalleReserva: change ? line.detalleReserva : null,
});

/** Opens the therapies of a grouped line, to see them or to book several. */
export const openTherapies = (line: BookableLine, agreement: LineAgreement, fromOrders = false) => {
  reduxState.dispatch(setTherapyListType('TREATMENT'));
  reduxState.dispatch(setMaximumAgendaQuantity(line.cantidadMaximaAgenda ?? defaultMaximum));
  const readAt = selectReservationChanges(reduxState.getState());
  reduxState.dispatch(
    selectTreatmentTherapies({ ...bookingCopy(line, agreement, false), datosConvenio: agreement, readAt, fromOrders }),
  );
  navigation.navigate('MultipleTherapies');
};

type Options = {
  /** The flow code that the requests of the booking carry. */
  flow: string;
  /** Moves the appointment that the line has. */
  change?: boolean;
  /** The line stands in a list of orders. */
  fromOrders?: boolean;
};

/**
 * Books a line for its own patient, under the agreement of its treatment, and opens the next screen. An online line may
 * ask the insurer first, so run it in a task.
 */
export const bookLine = async (line: BookableLine, agreement: LineAgreement, options: Options) => {
  const { flow, change = false, fromOrders } = options;
  if (line.tipoServicio === 'TERAPIA_AGRUPADA' && (fromOrders || !(change && line.detalleReserva))) {
    reduxState.dispatch(saveTipoFlujo('agenda/tratamiento/terapia_agrupada'));
    return openTherapies(line, agreement, fromOrders);
  }
  await startBookingFrom({ kind: 'line', line: bookingCopy(line, agreement, change) }, { flow, convention: agreement });
  // The form books a line in person only.
  if (line.modalidad !== 'ONLINE') return navigation.navigate('AppointmentData');
  chooseWithoutForm({ specialty: line, online: true, convention: agreement });
  navigation.navigate(change ? 'ChooseDoctor' : await checkInsurer());
};

/** Opens the payment of the appointment that is booked for a line. Run it in a task. */
export const payLine = async (line: BookableLine, agreement: LineAgreement, idPaciente?: number | null) => {
  const numeroPaciente = idPaciente || Number(line.pacPacNumero);
  const reservationCode = line.detalleReserva?.codigoReserva ?? 0;
  const { codigoPreTransaccion } = await createPreTransaction({
    idPaciente: numeroPaciente,
    tipoServicio: 'CITA',
    codigoConvenio: agreement?.codigoConvenio || null,
    secuenciaAfiliado: agreement?.secuenciaAfiliado ?? null,
    listaCitas: [{ codigoReserva: reservationCode }],
  });
  openPayment({
    codigoPreTransaccion,
    typeReserve: 'C',
    reservationCode,
    subjects: subjectOf.line(line.idOrden, line.lineaDetalleOrden),
    patient: patientOfLine(line, numeroPaciente),
  });
};

export const patientOfLine = (line: BookableLine | undefined, numeroPaciente: number | null) => ({
  numeroIdentificacion: line?.numeroIdentificacion,
  tipoIdentificacion: line?.tipoIdentificacion,
  nombre: line?.nombrePaciente,
  nombrePaciente: line?.nombrePaciente,
  numeroPaciente,
});
