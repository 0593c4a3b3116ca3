import * as v from 'valibot';
import { TreatmentDetailsScheme } from './data/records';
import { type CardName, cardOf, flowOf, laboratoryMessage, lineViews, sectionsOf } from './lineViews';

type Fields = v.InferInput<typeof TreatmentDetailsScheme>;

const lineOf = (fields: Fields) =>
  v.parse(TreatmentDetailsScheme, {
    estado: 'PENDIENTE_AGENDAR',
    esPagada: 'N',
    esRealizado: 'N',
    esCaducado: 'N',
    esAgendable: 'S',
    habilitaBotonAgendar: 'S',
    permitePago: 'S',
    modalidad: 'PRESENCIAL',
    fechaOrden: '01/01',
    fechaCaducidad: '31/03',
    nombreSucursal: 'NORTE',
    nombreMedicoAtencion: 'VERA',
    nombrePaciente: 'ANA',
    ...fields,
  });

const reservation = {
  fechaReserva: '05/02',
  horaReserva: '09:00',
  nombreMedicoReserva: 'LOOR',
  habilitaBotonCambio: 'S',
};
const booked = { estado: 'AGENDADO', detalleReserva: reservation };
const online = { ...booked, modalidad: 'ONLINE', detalleReserva: { ...reservation, idTeleconsulta: '/call' } };
const paid = { esPagada: 'S' };
const expired = { esCaducado: 'S' };
const done = { ...paid, estado: 'ATENDIDO', esRealizado: 'S' };

// A solid button stands in brackets.
test.each<[CardName, string, Fields, string, string]>([
  [
    'PrescriptionCard',
    'to buy',
    {},
    'Por Comprar',
    'Ver receta:prescriptionPdf [Solicitar:pharmacyDelivery] askIfBought',
  ],
  ['PrescriptionCard', 'unknown payment', { esPagada: null }, 'Por Comprar', '[Solicitar:pharmacyDelivery]'],
  ['PrescriptionCard', 'bought', paid, 'Comprado', '[Ver receta:prescriptionDetail]'],
  ['LaboratoryCard', 'to buy', {}, 'Por Comprar', 'Ver orden:orderPdf [Pagar:payLaboratory]'],
  [
    'LaboratoryCard',
    'at home',
    { aplicaSolicitud: 'S' },
    'Por Comprar',
    'Ver orden:orderPdf [Solicitar:homeLaboratory]',
  ],
  [
    'LaboratoryCard',
    'not payable',
    { permitePago: 'N' },
    'Por Comprar',
    'Ver orden:orderPdf [Información:laboratoryInformation]',
  ],
  [
    'LaboratoryCard',
    'bought',
    { ...paid, aplicaSolicitud: 'S' },
    'Comprada',
    'Ver orden:orderPdf [Información:laboratoryInformation]',
  ],
  ['LaboratoryCard', 'done', done, '✓ Atendida', '[Ver orden:orderPdf]'],
  ['ScheduleCard', 'to book', {}, 'Por Comprar', 'Ver orden:orderPdf [Agendar:book]'],
  ['ScheduleCard', 'bought, to book', paid, 'Comprado', 'Ver orden:orderPdf [Agendar:book]'],
  ['ScheduleCard', 'expired', expired, 'Por Comprar', 'Ver orden:orderPdf [Información:bookExpired]'],
  ['ScheduleCard', 'by phone', { esAgendable: 'N' }, 'Por Comprar', 'Ver orden:orderPdf [Información:offerCall]'],
  ['ScheduleCard', 'booked', booked, 'Por Comprar', 'Cambiar fecha:changeDate [Pagar:pay]'],
  [
    'ScheduleCard',
    'booked by phone',
    { ...booked, esAgendable: 'N' },
    'Por Comprar',
    'Cambiar fecha:offerCall [Información:offerCall]',
  ],
  ['ScheduleCard', 'fixed date', { ...booked, detalleReserva: {} }, 'Por Comprar', '[Pagar:pay]'],
  [
    'ScheduleCard',
    'booked and paid',
    { ...booked, ...paid },
    'Comprado',
    'Ver orden:orderPdf [Cambiar fecha:changeDate]',
  ],
  ['ScheduleCard', 'online', online, 'Por Comprar', 'Cambiar fecha:changeDate [Pagar:pay]'],
  ['ScheduleCard', 'online and paid', { ...online, ...paid }, 'Comprado', 'Cambiar fecha:changeDate [Conectarme:join]'],
  [
    'ScheduleCard',
    'online without a link',
    { ...online, ...paid, detalleReserva: {} },
    'Comprado',
    'Cambiar fecha:changeDate',
  ],
  ['ScheduleCard', 'attended, not closed', { estado: 'ATENDIDO' }, '✓ Atendida', ''],
  ['ScheduleCard', 'done', done, '✓ Atendida', '[Ver orden:orderPdf]'],
  ['ScheduleMultiTherapyCard', 'online', online, 'Por Comprar', 'Cambiar fecha:changeDate [Conectarme:join]'],
  ['ScheduleMultiTherapyCard', 'done', done, '✓ Atendida', 'Ver orden:orderPdf [Ver detalle:therapies]'],
  ['SessionCard', 'to book', {}, 'Pendiente', '[Ver sesión:session]'],
  ['SessionCard', 'attended', done, '✓ Atendida', '[Ver sesión:session]'],
  ['SessionCard', 'paid, without a state', { ...paid, estado: null }, '✓ Comprado', ''],
  ['DentistryCard', 'to book', {}, 'Por Comprar', '[Ver sesión:session] ver orden:orderPdf [Agendar:offerCall]'],
  ['DentistryCard', 'done', done, '✓ Atendida', '[Ver orden:orderPdf]'],
])('%s, %s: state and buttons', (card, _, fields, state, offers) => {
  const { status, buttons, link } = lineViews[card](lineOf(fields));
  const pressable = buttons.map(({ text, action, filled }) => (filled ? `[${text}:${action}]` : `${text}:${action}`));
  expect(`${status.check ? '✓ ' : ''}${status.text}`).toBe(state);
  expect([...pressable, ...(link ? [link.action] : [])].join(' ')).toBe(offers);
});

test.each<[CardName, string, Fields, string[]]>([
  ['PrescriptionCard', 'valid until its expiry, not its issue', {}, ['Orden válida hasta: 31/03']],
  ['PrescriptionCard', 'never valid and expired at once', expired, ['Orden expirada: 31/03']],
  ['LaboratoryCard', 'valid', {}, ['Orden válida hasta: 31/03']],
  ['LaboratoryCard', 'expired', expired, ['Orden expirada: 31/03']],
  ['LaboratoryCard', 'without a state', { estado: null }, []],
  ['ScheduleCard', 'booked', booked, ['Orden valida hasta: 31/03', 'Norte', '05/02 09:00', 'Dr(a) Loor', 'Ana']],
  [
    'ScheduleCard',
    'expired and paid',
    { ...expired, ...paid },
    ['Orden expirada: 31/03', 'Norte', 'Dr(a) Vera', 'Ana'],
  ],
  [
    'ScheduleMultiTherapyCard',
    'booked',
    { ...booked, cantidadRealizada: 2 },
    ['Orden valida hasta: 31/03', 'Realizado: 2'],
  ],
  ['SessionCard', 'booked, unpaid', booked, []],
  ['SessionCard', 'booked and paid', { ...booked, ...paid }, ['Norte', '05/02 09:00', 'Dr(a) Vera', 'Ana']],
  ['DentistryCard', 'paid, not booked', paid, ['Orden válida hasta: 31/03', 'Norte', 'Dr(a) Vera', 'Ana']],
])('%s, %s: dates and visit', (card, _, fields, rows) => {
  expect(lineViews[card](lineOf(fields)).rows.map(({ text, value = '' }) => text + value)).toEqual(rows);
});

test.each([
  ['AGENDA', 'TERAPIA', 'N', 'ScheduleCard'],
  ['AGENDA', 'TERAPIA', 'S', null],
  ['AGENDA', 'TERAPIA', null, null],
  ['AGENDA', 'TERAPIA_AGRUPADA', 'S', null],
  ['AGENDA_TERAPIA', 'TERAPIA_AGRUPADA', 'S', 'ScheduleMultiTherapyCard'],
  ['AGENDA_TERAPIA', 'TERAPIA_AGRUPADA', 'N', null],
  ['VACUNA', 'VACUNA', 'N', null],
])('a line %s of %s with grouping %s gets %s', (tipoCard, tipoServicio, grouping, card) => {
  expect(cardOf({ tipoCard, tipoServicio }, grouping)).toBe(card);
});

test('a session knows the state of the line before it, and a section without cards is left out', () => {
  const sections = sectionsOf({
    mostrarTerapiasAgrupadas: 'S',
    pendientes: [
      lineOf({ tipoCard: 'LAB' }),
      lineOf({ tipoCard: 'SESION', ...booked }),
      lineOf({ tipoCard: 'LAB' }),
      lineOf({ tipoCard: 'SESION' }),
    ],
    realizados: [lineOf({ tipoCard: 'AGENDA', tipoServicio: 'TERAPIA' })],
  });
  expect(sections.map(({ title, lines }) => [title, lines.map((one) => one.previousTreatmentState)])).toEqual([
    ['Pendientes', [undefined, undefined, undefined, 'AGENDADO']],
  ]);
});

test('flow codes and the reason why a laboratory order is not paid here', () => {
  expect(flowOf({ tipoServicio: 'TERAPIA' }, false)).toBe('agenda/tratamiento/terapias');
  expect(flowOf({ tipoServicio: 'IMAGENES' }, true)).toBe('reagenda/tratamiento/imagenes');
  expect(laboratoryMessage({ permitePago: 'N', mensajeBloqueoPago: 'En caja.' })).toBe('En caja.');
  expect(laboratoryMessage({ permitePago: 'N' })).toBe('Error de Carga');
});
