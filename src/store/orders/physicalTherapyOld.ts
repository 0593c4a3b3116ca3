import type { Answer } from '@/core/answer';
import type { OrderPage, TreatmentsByServicesParams } from '@/features/orders/data/records';
import { act, creator, effect, type Failure, failure, is, reducer, reset, types } from '../kit';
import { notLoading } from '../shapes';

// The list of therapies as it was before it had pages.

type List = Answer<OrderPage | null>;

export const PhysicalTherapyOldActions = types('physicaltherapy', {
  InitiatePhysicalTherapy: is<object>('INITIAL_INITTY_PHYSICAL_TERAPY'),
  PhysicalTherapy: is<TreatmentsByServicesParams>(),
  PhysicalTherapySuccess: is<List>(),
  PhysicalTherapyError: is<Failure>(),
  ResetErrorMessage: is<object>('RESET_ERROR_MESSAGE_PHYSICAL_THERAPY'),
});

export const InitiatePhysicalTherapy = () => act(PhysicalTherapyOldActions.InitiatePhysicalTherapy, {});
export const GetPhysicalTherapy = creator(PhysicalTherapyOldActions.PhysicalTherapy);
export const PhysicalTherapySuccess = creator(PhysicalTherapyOldActions.PhysicalTherapySuccess);
export const PhysicalTherapyFailure = failure(PhysicalTherapyOldActions.PhysicalTherapyError);
export const resetErrorMessage = () => act(PhysicalTherapyOldActions.ResetErrorMessage, {});

export const initialPhysicalTherapyOldState = { ...notLoading, physicalTherapy: null as List | null };
export const PhysicalTherapyReducerOld = reducer(
  initialPhysicalTherapyOldState,
  PhysicalTherapyOldActions,
  { InitiatePhysicalTherapy: reset, ResetErrorMessage: { error: null, loading: false } },
  { PhysicalTherapy: { data: 'physicalTherapy', done: { error: null } } },
);

export const PhysicalTherapyEpic = effect(
  PhysicalTherapyOldActions.PhysicalTherapy,
  (args, { physicalTherapyService }) => physicalTherapyService.invokePhysicalTherapy(args),
  PhysicalTherapySuccess,
  PhysicalTherapyFailure,
  { newest: true },
);
