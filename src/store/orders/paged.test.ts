import type { OrderPage, OrderTreatment } from '@/features/orders/data/records';
import { initialLaboratoryState, Laboratory, LaboratoryReducer } from './lists';

type State = typeof initialLaboratoryState;

const page = (first: number, last: number, cantidadItems: number): OrderPage => ({
  tienePermisoAdmin: true,
  cantidadItems,
  items: Array.from({ length: last - first + 1 }, (_, i) => ({ codigoTratamiento: first + i }) as OrderTreatment),
});
const asked = (number: number) => ({ ...initialLaboratoryState.dataTreatmentPendingParams, page: number });
const answer = (state: State, data: ReturnType<typeof page> | null, number: number) =>
  LaboratoryReducer(state, { ...Laboratory.getPendingTreatmentsByServicesSuccess(data), args: asked(number) });
const held = ({ dataTreatmentPending, hasMorePendingItems }: State) => [
  dataTreatmentPending?.items.map((item) => item.codigoTratamiento),
  hasMorePendingItems,
];
const upTo = (last: number) => Array.from({ length: last }, (_, i) => i + 1);

test('a list grows page by page, until a page is not full or nothing is left', () => {
  const one = answer(initialLaboratoryState, page(1, 10, 25), 1);
  const two = answer(one, page(11, 20, 25), 2);
  const three = answer(two, page(21, 25, 25), 3);
  expect([one, two, three].map(held)).toEqual([
    [upTo(10), true],
    [upTo(20), true],
    [upTo(25), false],
  ]);
  expect(held(answer(initialLaboratoryState, page(1, 10, 10), 1))).toEqual([upTo(10), false]);
});

test('an answer is read by its own request, whatever has been asked since', () => {
  const one = answer(initialLaboratoryState, page(1, 10, 25), 1);
  const next = LaboratoryReducer(one, Laboratory.getPendingTreatmentsByServices(asked(2)));
  expect(held(answer(next, page(1, 10, 25), 1))).toEqual([upTo(10), true]);
});

test('an empty answer takes nothing away from the pages that are shown', () => {
  const one = answer(initialLaboratoryState, page(1, 10, 25), 1);
  expect(held(answer(one, null, 2))).toEqual([upTo(10), false]);
  expect(answer(one, null, 1).dataTreatmentPending).toBeNull();
});

test('a failure of either list leaves both as they are', () => {
  const one = answer(initialLaboratoryState, page(1, 10, 25), 1);
  const failed = LaboratoryReducer(one, Laboratory.getTreatmentsByServicesFailure('No hay servicio'));
  expect(failed).toEqual({ ...one, status: 'error', laboratoryError: 'No hay servicio' });
});

test('a list never mixes two patients', () => {
  const anas = answer(initialLaboratoryState, page(1, 10, 25), 1);
  const forLuis = { ...asked(1), idPacienteFiltrar: 1019 };
  const failed = [
    Laboratory.getPendingTreatmentsByServices(forLuis),
    Laboratory.getTreatmentsByServicesFailure('No hay servicio'),
  ].reduce(LaboratoryReducer, anas);
  expect(held(failed)).toEqual([undefined, false]);
  expect(answer(failed, page(11, 20, 25), 2).dataTreatmentPending).toBeNull();
});
