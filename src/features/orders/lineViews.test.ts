import type { LineView } from '@/features/treatments/parts/LineCard';
import { type LineFields, orderLine, orderTreatment } from './lines.fixture';
import { bookableView, completedView, laboratoryView } from './lineViews';
import { therapyLines } from './screens/PhysicalTherapy/therapyLines';

/** Filled buttons stand in brackets. */
const buttonsOf = ({ buttons }: LineView<string>) =>
  buttons.map(({ text, filled }) => (filled ? `[${text}]` : text)).join(' ');
const rowsOf = ({ rows, link }: LineView<string>) => [
  ...rows.map(({ text, value = '' }) => text + value),
  ...(link ? [link.text] : []),
];

const booked = (fields: LineFields = {}, reservation: object = {}): LineFields => ({
  estado: 'AGENDADO',
  nombreSucursal: 'HALBO NORTE',
  nombrePaciente: 'LUIS PAZ',
  detalleReserva: {
    fechaReserva: '05/01/2030',
    horaReserva: '09:00',
    nombreMedicoReserva: 'VERA SOLÍS',
    habilitaBotonCambio: 'S',
    ...reservation,
  },
  ...fields,
});
const visit = ['Halbo Norte', '05/01/2030 09:00', 'Dr(a) Vera Solís', 'Luis Paz'];
const [valid, expired] = ['Orden válida hasta: 01/03/2030', 'Orden expirada: 01/03/2030'];
const question = '¿Ya realizaste esta interconsulta?';
const grouped = { tipoAgenda: 'TERAPIA_FISICA_AGRUPADA', cantidadRealizada: 3 };

test.each<[string, LineFields, string[], string]>([
  ['to be booked', { detalleReserva: {} }, [valid], 'Ver orden [Agendar]'],
  ['bought and to be booked', { esPagada: 'S' }, [valid], 'Ver orden [Agendar]'],
  ['not offered for booking', { habilitaBotonAgendar: 'N' }, [valid], 'Ver orden'],
  ['expired', { esCaducado: 'S' }, [expired], 'Ver orden [Información]'],
  ['outside the network', { esExterna: 'S' }, [valid, question], '[Ver orden]'],
  ['outside and expired', { esExterna: 'S', esCaducado: 'S' }, [expired], '[Ver orden]'],
  ['booked', booked(), visit, 'Cambiar fecha [Pagar]'],
  ['booked and expired', booked({ esCaducado: 'S' }), [expired, ...visit], 'Cambiar fecha [Pagar]'],
  ['booked for good', booked({}, { habilitaBotonCambio: 'N' }), visit, '[Pagar]'],
  ['paid at the desk', booked({ permitePago: 'N' }), visit, 'Ver orden Cambiar fecha'],
  ['paid', booked({ esPagada: 'S' }, { colorBotonCambiar: '#0071CE' }), visit, 'Ver orden [Cambiar fecha]'],
  ['paid and online', booked({ esPagada: 'S', modalidad: 'ONLINE' }, { nombreBotonCambiar: 'Mover' }), visit, 'Mover'],
  ['of unknown payment', booked({ esPagada: null }), visit, 'Cambiar fecha'],
  ['in another state', { estado: 'EN_CURSO' }, [], ''],
  ['of grouped therapies', grouped, [valid, 'Realizado: 3'], 'Ver orden [Agendar]'],
  ['of grouped therapies without a date', { ...grouped, fechaCaducidad: null }, [], 'Ver orden [Agendar]'],
])('a line %s', (_, fields, rows, buttons) => {
  const view = bookableView(orderLine(fields));
  expect([rowsOf(view), buttonsOf(view)]).toEqual([rows, buttons]);
});

test.each<[string, LineFields, string | null, string]>([
  ['for the home', { aplicaSolicitud: 'S', esPagada: 'S' }, 'S', 'Ver orden [Solicitar]'],
  ['paid', { esPagada: 'S' }, 'S', 'Ver orden [Información]'],
  ['unpaid', {}, 'S', 'Ver orden [Pagar]'],
  ['whose agreement pays at the desk', {}, 'N', 'Ver orden [Información]'],
  ['without an agreement', {}, null, 'Ver orden [Información]'],
  ['expired', { esCaducado: 'S' }, 'S', 'Ver orden [Pagar]'],
])('a laboratory line %s', (_, fields, permitePagoLab, buttons) => {
  const treatment = orderTreatment({ datosConvenio: permitePagoLab && { permitePagoLab } });
  const view = laboratoryView(orderLine(fields), treatment);
  expect([rowsOf(view), buttonsOf(view)]).toEqual([[fields.esCaducado === 'S' ? expired : valid], buttons]);
});

test('a done line shows its visit, and its order is the main button only without results', () => {
  const views = [booked({ verResultados: 'N' }), {}].map((fields) => completedView(orderLine(fields)));
  expect(views.map((view) => [rowsOf(view), buttonsOf(view)])).toEqual([
    [visit, '[Ver orden]'],
    [[], 'Ver orden'],
  ]);
});

test.each([
  ['PENDING', 'S', ['group', 'apart']],
  ['PENDING', 'N', ['in the group', 'apart', 'without order']],
  ['COMPLETED', 'S', ['in the group', 'apart', 'without order']],
] as const)('therapies of the tab %s, grouped %s, are shown once', (tab, mostrarTerapiasAgrupadas, names) => {
  const detallesTratamiento = [
    orderLine({ nombreServicio: 'group', tipoAgenda: 'TERAPIA_FISICA_AGRUPADA', idOrden: 1 }),
    orderLine({ nombreServicio: 'in the group', tipoAgenda: 'TERAPIA_FISICA', idOrden: 1 }),
    orderLine({ nombreServicio: 'apart', tipoAgenda: 'TERAPIA_FISICA', idOrden: 2 }),
    orderLine({ nombreServicio: 'without order', tipoAgenda: 'TERAPIA_FISICA', idOrden: 0 }),
    orderLine({ nombreServicio: 'no therapy' }),
  ];
  const shown = therapyLines(orderTreatment({ detallesTratamiento, mostrarTerapiasAgrupadas }), tab);
  expect(shown.map((line) => line.nombreServicio)).toEqual(names);
});
