import { CancelledError } from '@/core/answer';
import { chooseWithoutForm, findPatient, startBooking } from '@/features/booking';
import { choosePatient } from '@/store/booking/actions';
import { request } from '@/store/request';
import { bookingCopy } from '../../bookLine';
import type { LineAgreement, TreatmentDetails } from '../../data/records';

/** Sessions are booked in their order. One that was attended has been booked. */
export const isBookable = (previousTreatmentState?: string | null) =>
  !previousTreatmentState || ['AGENDADO', 'ATENDIDO'].includes(previousTreatmentState);

const noAgreement = { aplicaPagoDigitalObligatorio: 'S' };

/** The patient's full record of the treatment's agreement, or else what the treatment itself knows of it. */
const agreementFor = async (identificacion: string, agreement: LineAgreement) => {
  if (!agreement?.codigoConvenio) return noAgreement;
  const own = await request(choosePatient({ identificacion })).then(
    ({ patientList }) => patientList,
    (error) => (error instanceof CancelledError ? Promise.reject(error) : []),
  );
  return own.find((one) => Number(one.codigoConvenio) === agreement.codigoConvenio) ?? agreement;
};

/** Begins the booking of a session, or the change of its date, and gives the screen that goes on with it. */
export const bookSession = async (session: TreatmentDetails, agreement: LineAgreement) => {
  const source = { kind: 'line', line: bookingCopy(session, agreement, session.estado === 'AGENDADO') } as const;
  const { numeroIdentificacion = '' } = await findPatient(source);
  const convention = await agreementFor(numeroIdentificacion, agreement);
  const online = session.modalidad === 'ONLINE';
  const paid = session.esPagada === 'S';
  const { codigoSucursal, nombreSucursal } = session.detalleReserva ?? session;

  startBooking(source);
  chooseWithoutForm({
    specialty: { ...session, imagen: session.urlImagenTipoServicio },
    online,
    convention,
    // A paid session skips the choice of the centre, so it stays at its own.
    centre: paid && !online && codigoSucursal ? { codigoSucursal, nombreSucursal } : null,
  });
  return online || paid ? 'ChooseDoctor' : 'Reserve';
};
