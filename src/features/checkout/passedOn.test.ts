import { DtoToAppointmentsHistoryPayload } from '@/features/appointments/data/records';
import { chooseWithoutForm, startBooking } from '@/features/booking';
import { DtoToValidationReservePayload } from '@/features/booking/data/records';
import { entryOf } from '@/features/booking/screens/AppointmentData/paths';
import { reservation, type Slot } from '@/features/booking/screens/ChooseDoctor/requests';
import { DtoToMyTreatmentDetailsByIdPayload } from '@/features/treatments/data/records';
import { openStore, reduxState } from '@/store/access';
import type { Services } from '@/store/root';
import { bookingOf, priceRequest } from './screens/CheckYourData/requests';

// What a booking takes from an answer, although the record's own screens have no use for it.

const answer = (data: unknown) => ({ code: 200, success: true, message: 'ok', data });
const treatmentWith = (line: object, datosConvenio: object | null = null) =>
  DtoToMyTreatmentDetailsByIdPayload(answer({ pendientes: [line], realizados: [], datosConvenio })).data;

beforeEach(() => {
  openStore({} as Services);
});

test('a past appointment is booked again under its agreement', () => {
  const [insured, unsaid] = DtoToAppointmentsHistoryPayload(answer([{ codigoConvenio: 15 }, {}])).data!;
  expect(entryOf({ kind: 'repeat', appointment: insured! })?.start.codigoConvenio).toBe('15');
  expect(unsaid?.codigoConvenio).toBeUndefined();
});

test("an online line is priced with its treatment's coverage and the insurer's whole plan", () => {
  const informacionExternaPlan = { name: 'ORO', code: 'A', policy_code: 'P', version: '1', plan_type_id: 2, tier: 3 };
  const { pendientes, datosConvenio } = treatmentWith(
    { cantidadDetalleOrden: 3 },
    { codigoConvenio: 15, idCliente: '7015', aplicaCobertura: 'S', informacionExternaPlan },
  );
  startBooking({ kind: 'line', line: pendientes[0]! });
  chooseWithoutForm({ specialty: {}, online: true, convention: datosConvenio });
  const [query, body] = priceRequest(bookingOf(reduxState.getState(), { paramsUno: {}, paramsDos: {} }));
  expect(query).toMatchObject({ cantidad: 3, aplicaCredito: 'S' });
  expect(body).toMatchObject({ idCliente: '7015', medPayPlan: informacionExternaPlan });
});

test('a therapy is reserved with its whole package item', () => {
  const itemPaquete = { numeroOrden: 70, lineaDetalle: 3, secuencia: 9 };
  const [line] = treatmentWith({ detallesServicios: [{ itemPaquete }] }).pendientes;
  const therapies = line!.detallesServicios!;
  startBooking({ kind: 'therapies', line: line!, therapies });
  expect(reservation(reduxState.getState(), therapies[0]!, {} as Slot)[1].itemPaquete).toEqual(itemPaquete);
});

test.each([
  [true, 'S'],
  ['S', 'S'],
  ['false', 'N'],
  [null, null],
])('therapies that must be paid at once: %j counts as %j', (citasEnPPA, letter) => {
  expect(DtoToValidationReservePayload(answer({ citasEnPPA })).data?.citasEnPPA).toBe(letter);
});
