import type { PatientPackage, PatientPackageDetail, ReserveDetail } from './data/records';
import { groupButton, itemButton, offersPreparation, preparationLine } from './services';

const free = { estado: 'Disponible', detalleReserva: null } as PatientPackageDetail;
const booked = (reservation: Partial<ReserveDetail> = {}, estado = 'Agendada') =>
  ({
    estado,
    detalleReserva: { estadoReserva: 'ING', habilitaBotonCambio: 'S', ...reservation },
  }) as PatientPackageDetail;
const group = (fields: Partial<PatientPackage> = {}) =>
  ({ esAgendable: true, tipoAgenda: 'CONSULTA_MEDICA', detalles: [free], ...fields }) as PatientPackage;

test.each<[string, Partial<PatientPackage>, ReturnType<typeof groupButton>]>([
  ['its one free item is booked at once', {}, { text: 'Agendar', books: free }],
  ['of several items one is chosen first', { detalles: [booked(), free] }, { text: 'Agendar' }],
  ['all are booked', { detalles: [booked()] }, { text: 'Ver detalle' }],
  ['images are booked from their items', { tipoAgenda: 'IMAGENES' }, { text: 'Ver detalle' }],
  ['it is not bookable', { esAgendable: false }, { text: 'Ver detalle' }],
  ['it has no items', { detalles: [] }, null],
])('the button of a group: %s', (_, fields, button) => expect(groupButton(group(fields))).toEqual(button));

test.each<[string, Partial<PatientPackage>, PatientPackageDetail, string | null]>([
  ['a free image, in capitals', { tipoAgenda: 'IMAGENES' }, { ...free, estado: 'DISPONIBLE' }, 'Agendar'],
  ['a laboratory exam', { tipoAgenda: null }, free, null],
  ['expired', {}, { ...free, estado: 'Caducado' }, null],
  ['in a group that is not bookable', { esAgendable: false }, free, null],
  ['booked, with nothing left to book', { esAgendable: false }, booked(), 'Cambiar fecha'],
  ['booked for a fixed date', {}, booked({ habilitaBotonCambio: 'N' }), null],
  ['booked, in another state', {}, booked({ estadoReserva: 'ATE' }), null],
  ['attended', {}, booked({}, 'Atendida'), null],
])('the button of an item: %s', (_, fields, item, button) => expect(itemButton(group(fields), item)).toBe(button));

test('the preparation is offered only while there is something to prepare for', () => {
  const exams = group({ tipoServicio: 'LABORATORIO', preparacionPrevia: [{ valor: 'AYUNO' }] });
  const others = [{ detalles: [booked()] }, { preparacionPrevia: [] }, { tipoServicio: 'CONSULTA' }];
  expect(offersPreparation(exams)).toBe(true);
  expect(others.map((fields) => offersPreparation({ ...exams, ...fields }))).toEqual([false, false, false]);
  expect(['AYUNO DE 8 HORAS', '8 HORAS DE AYUNO'].map(preparationLine)).toEqual([
    '• Ayuno de 8 horas',
    '• 8 horas de ayuno',
  ]);
});
