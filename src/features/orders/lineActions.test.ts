import { Constant } from '@/core/settings';
import { bookLine } from '@/features/treatments';
import { callPhone } from '@/ui/dialogs/callPhone';
import { bookableActions } from './lineActions';
import { type LineFields, orderLine, orderTreatment } from './lines.fixture';
import type { LineTools, Message } from './parts/useLineTools';

jest.mock('@/features/treatments', () => ({ bookLine: jest.fn() }));
jest.mock('@/ui/dialogs/callPhone', () => ({ callPhone: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const press = (action: 'book' | 'change', fields: LineFields, datosConvenio: object | null = null) => {
  const messages: Message[] = [];
  const tools: LineTools = {
    run: (work) => work(),
    show: (message) => messages.push(message),
    openDocument: jest.fn(),
    markDone: jest.fn(),
  };
  bookableActions(() => 'imagenes')[action](orderLine(fields), tools, orderTreatment({ datosConvenio }));
  return messages;
};

test.each([
  ['042000000', '042000000'],
  [null, Constant.contactCentre],
])('a line that is booked by phone calls its own number, or the network’s', (numeroContactCenter, number) => {
  const [message] = press('book', { esAgendable: 'N', numeroContactCenter });
  expect(message?.text).toBe(`Para agendar este procedimiento llama al ${number}`);
  message?.onConfirm?.();
  expect(callPhone).toHaveBeenCalledWith(numeroContactCenter);
  expect(bookLine).not.toHaveBeenCalled();
});

test.each([
  ['book', { mensajeBloqueoReserva: 'Del convenio' }, 'De la orden', 'Del convenio'],
  ['change', null, 'De la orden', 'De la orden'],
  ['book', null, null, `Para agendar este procedimiento llama al ${Constant.contactCentre}`],
] as const)('a blocked line is never booked or moved, and always says why', (action, agreement, own, text) => {
  expect(press(action, { permiteReserva: null, mensajeBloqueoReserva: own }, agreement)).toMatchObject([{ text }]);
  expect(bookLine).not.toHaveBeenCalled();
});

test('accepting an expired order does not lift its block', () => {
  const messages = press('book', { esCaducado: 'S', permiteReserva: 'N' });
  messages[0]?.onConfirm?.();
  expect(messages.map(({ title }) => title)).toEqual(['Orden expirada', 'Halbo']);
  expect(bookLine).not.toHaveBeenCalled();
});

test('a blocked group of therapies still opens', () => {
  expect(press('book', { permiteReserva: 'N', tipoAgenda: 'TERAPIA_FISICA_AGRUPADA' })).toEqual([]);
  expect(bookLine).toHaveBeenCalledTimes(1);
});
