import type { ReserveType } from './data/records';
import { type PaidBy, resultOf } from './results';

test.each<[ReserveType, PaidBy, string, string, string, string]>([
  ['C', 'savedKushki', 'S', 'SuccessNew', 'online', 'Pagado'],
  ['C', 'code', 'N', 'SuccessNew', 'presential', 'Pagado'],
  ['Pl', 'code', 'N', 'Success', 'plan', 'Pagado'],
  ['P', 'code', 'N', 'Success', 'promotion', 'Tu compra se realizó exitosamente.  ¡Nos vemos pronto!'],
  ['L', 'nuveiForm', 'N', 'Success', 'L', 'Pagado'],
  ['L', 'kushkiForm', 'N', 'Success', 'L', 'Pagado'],
  ['L', 'code', 'N', 'Success', 'L', 'Pagado'],
  ['MultipleTherapy', 'savedNuvei', 'N', 'Success', 'MultipleTherapy', '¡Nos vemos pronto!'],
  ['MultipleTherapy', 'savedKushki', 'N', 'Success', 'MultipleTherapy', 'Pagado'],
  ['MultipleTherapy', 'code', 'N', 'Success', 'presential', 'Pagado'],
])(
  'a checkout "%s" paid by %s (online %s) ends on %s as %s',
  (typeReserve, paidBy, isOnline, route, typeCite, message) => {
    expect(resultOf({ typeReserve, isOnline }, paidBy, 'Pagado')).toEqual([route, { typeCite, message }]);
  },
);
