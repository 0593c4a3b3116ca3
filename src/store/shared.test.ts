import { signInSuccess } from './account/actions';
import { getFileDocumentDataFailure, getFileDocumentDataSuccess, resetErrorMessage } from './appointments/actions';
import { deleteAppointmentsFailure, deleteAppointmentsSuccess, SchedulingLeave } from './booking/actions';
import {
  DeliveryCitiesFailure,
  DeliveryLaboratoryFailure,
  DeliveryPharmacyFailure,
  resetErrorMessagePharmacy,
} from './delivery/homeServices';
import { setFamiliar } from './family/actions';
import { selectPatient } from './family/selectors';
import type { Action } from './kit';
import { type RootState, rootReducer } from './root';

const after = (...actions: Action[]) => actions.reduce<RootState | undefined>(rootReducer, undefined)!;

test('the documents of an attention come to two slices, and only one forgets them and its error', () => {
  const documents = getFileDocumentDataSuccess([]);
  const failed = after(documents, getFileDocumentDataFailure('No hay servicio'), resetErrorMessage());
  expect(failed.myAppointments).toMatchObject({ fileDocumentData: null, fileDocumentDataError: null });
  expect(failed.appointementLaboratory).toMatchObject({ fileDocumentData: [], error: 'No hay servicio' });
});

test('closing the message of the pharmacy also clears that of the cities, but not that of the laboratory', () => {
  const state = after(
    DeliveryPharmacyFailure('farmacia'),
    DeliveryCitiesFailure('ciudades'),
    DeliveryLaboratoryFailure('laboratorio'),
    resetErrorMessagePharmacy(),
  );
  expect([state.deliveryPharmacy.error, state.deliveryCities.error, state.deliveryLaboratory.error]).toEqual([
    null,
    null,
    'laboratorio',
  ]);
});

test('what was read before is out of date once an hour is released, or may have been', () => {
  const start = { type: 'start', payload: null };
  const outcomes = [deleteAppointmentsSuccess('Eliminado'), deleteAppointmentsFailure('error')];
  // The lists come back into view only after the booking has been left.
  expect(after(start, ...outcomes, SchedulingLeave()).scheduling.reservationChanges).toBe(2);
});

test('the relative whose data are being changed is not the one for whom the app acts', () => {
  const state = after(
    signInSuccess({ numeroIdentificacion: '0900000001' } as never),
    setFamiliar({ numeroIdentificacion: '0900000019' }),
  );
  expect(selectPatient(state).numeroIdentificacion).toBe('0900000001');
});
