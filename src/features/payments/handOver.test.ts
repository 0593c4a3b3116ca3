import { createElement } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { recording } from '@/platform/analytics';
import { navigation } from '@/session/navigation';
import { openStore, reduxState } from '@/store/access';
import { SchedulingHourReserved } from '@/store/booking/actions';
import { chargeSent, subjectOf } from '@/store/payments/charges';
import type { Services } from '@/store/root';
import { type GatewayContext, useGatewayContext } from './gateway';
import { openPayment } from './handOver';
import { offersLink } from './requestPaymentLink';
import { leavingMessage, releaseAndLeave } from './screens/Payment/release';

jest.mock('@/session/navigation', () => ({
  navigation: { navigate: jest.fn(), resetRoot: jest.fn(), getRootState: jest.fn() },
  startAgainAt: jest.fn(),
}));
jest.mock('@/session/useParamsGuard', () => ({ useParamsGuard: (hasParams: boolean) => hasParams }));

const invokeDeleteAppointments = jest.fn(async (..._: unknown[]) => ({
  code: 200,
  success: true,
  message: '',
  data: null,
}));
const reserved = (codigoReserva: number, replaced: number | null = null) =>
  reduxState.dispatch(SchedulingHourReserved({ codigoReserva, replaced }));
beforeEach(() => void openStore({ reserveService: { invokeDeleteAppointments } } as unknown as Services));

const therapies = { codigoPreTransaccion: 1, reservationCode: null, reservationCodes: [7, 8] };

test('nothing of an earlier checkout is left to show, link or release', () => {
  openPayment({
    ...therapies,
    typeReserve: 'C',
    patient: {},
    reservationCode: 6,
    isPayImportant: 'S',
    isOnline: 'S',
    isExternalOrder: true,
    laboratoryOrder: {},
  });
  openPayment({ codigoPreTransaccion: 2, typeReserve: 'Pl', patient: {} });
  expect(reduxState.getState().payment).toMatchObject({
    codigoPreTransaccion: 2,
    reservationCode: null,
    reservationCodes: [],
    isPayImportant: 'N',
    isOnline: 'N',
    isExternalOrder: false,
    detailsOrders: null,
  });
});

test('a purchase made above an unfinished checkout gets an invoice of its own', () => {
  const routes = ['RiVuzur', 'Payment', 'Notifications', 'MyAppointments'].map((name) => ({ name }));
  jest.mocked(navigation.getRootState).mockReturnValueOnce({ routes } as never);
  openPayment({ codigoPreTransaccion: 2, typeReserve: 'C', patient: {} });
  expect(jest.mocked(navigation.resetRoot).mock.calls).toMatchObject([
    [{ routes: [{ name: 'RiVuzur' }, { name: 'Payment' }] }],
  ]);
});

test('leaving a list of therapies that had to be paid releases them all', async () => {
  reserved(6);
  reserved(7, 6); // another hour in place of the first one
  reserved(8);
  await releaseAndLeave(therapies);
  expect(invokeDeleteAppointments.mock.calls).toMatchObject([[{ codigosReserva: [7, 8] }]]);
});

test.each([
  [
    'may be paid',
    () => {
      reserved(7);
      reduxState.dispatch(chargeSent(1, subjectOf.reservation(7)));
    },
    'no eliminaremos tus citas',
  ],
  ['was booked before', () => reserved(7, 5), 'no las eliminaremos'],
  [
    'was booked before, and has been moved twice',
    () => {
      reserved(6, 5);
      reserved(7, 6);
    },
    'no las eliminaremos',
  ],
])('when one of the therapies %s, all stay, as the patient is told', async (_, reserve, message) => {
  reserve();
  reserved(8);
  expect(leavingMessage(therapies)).toContain(message);
  await releaseAndLeave(therapies);
  expect(invokeDeleteAppointments).not.toHaveBeenCalled();
});

test.each([
  ['C', 7, true],
  ['C', null, false],
  ['L', 7, false],
])('somebody else can pay what is sold as "%s" with reservation %s: %s', (typeReserve, reservationCode, offered) => {
  expect(offersLink({ typeReserve, reservationCode } as GatewayContext)).toBe(offered);
});

const CardScreen = () => void useGatewayContext();

test('the recorder stays blind until the last card screen has closed', async () => {
  const hideScreen = jest.spyOn(recording, 'hideScreen');
  const screens: ReactTestRenderer[] = [];
  await act(async () => void screens.push(create(createElement(CardScreen)), create(createElement(CardScreen))));
  await act(async () => screens[1]!.unmount());
  expect(hideScreen.mock.calls).toEqual([[true]]);
  await act(async () => screens[0]!.unmount());
  expect(hideScreen).toHaveBeenLastCalledWith(false);
});
