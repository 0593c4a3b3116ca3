import { defaultConvention } from '@/store/booking/agreements';
import { refusalOf } from './checks';

test('an agreement may refuse an appointment, but nobody refuses a private patient', () => {
  const verdict = { permiteReserva: 'N', mensaje: 'No cubre esta especialidad.' } as Parameters<typeof refusalOf>[1];
  expect(refusalOf({ ...defaultConvention, nombreConvenio: 'Seguro Andino' }, verdict)).toBe(verdict);
  expect(refusalOf(defaultConvention, verdict)).toBeNull();
});
