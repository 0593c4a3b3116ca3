import { chooseWithoutForm, startBooking } from '@/features/booking';
import { openStore, reduxState } from '@/store/access';
import type { SelectedTherapy } from '@/store/booking/source';
import type { Services } from '@/store/root';
import { isLost, isPayable, priceListRequest, validationRequest } from './requests';

const therapy = (codigoReserva: number, valorCanalVirtual: number, esPagada = 'N', permitePago = 'S') =>
  ({
    esPagada,
    dataReservePrice: { data: { codigoReserva, valorCanalVirtual, porcentajeDescuento: 20, permitePago } },
  }) as SelectedTherapy;

test('therapies are priced and checked as each was reserved', () => {
  openStore({} as Services);
  startBooking({ kind: 'therapies', line: { codigoPrestacion: 1009 }, therapies: [] });
  chooseWithoutForm({ specialty: { codigoEspecialidad: 9 } });
  const therapies = [therapy(7, 10), therapy(8, 0, 'S')];
  const common = { codigoPrestacion: 1009, esOnline: 'N' };
  expect(priceListRequest(reduxState.getState(), therapies)[1]).toMatchObject([
    { ...common, codigoReserva: 7, porcentajeDescuento: 20, estaPagada: 'N' },
    { ...common, codigoReserva: 8, porcentajeDescuento: 20, estaPagada: 'S' },
  ]);
  expect(validationRequest(reduxState.getState(), therapies)[1].listaCita).toMatchObject([
    { ...common, codigoReserva: 7, valorCita: 10, estaPagada: 'N' },
    { ...common, codigoReserva: 8, valorCita: 0, estaPagada: 'S' },
  ]);
});

test('only what is neither paid nor due at the desk is paid in the app', () => {
  const [paid, atDesk] = [therapy(7, 10, 'S'), therapy(8, 10, 'N', 'N')];
  expect(isPayable([paid, atDesk])).toBe(false);
  expect(isPayable([paid, atDesk, therapy(9, 10)])).toBe(true);
});

test('an hour is lost when it has expired as well as when it was cancelled', () => {
  const states = ['Caducado', 'Cancelado', 'Disponible', null];
  expect(states.filter((estadoValidacionReserva) => isLost({ estadoValidacionReserva }))).toEqual(states.slice(0, 2));
});
