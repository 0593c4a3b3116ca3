import type { Answer } from '@/core/answer';
import type { DeliveryCity, PostParamsDeliveryLaboratory } from '@/features/delivery/data/records';
import { act, creator, effect, type Failure, failure, is, reducer, reset, types } from '../kit';
import { noError, notLoading } from '../shapes';

// Laboratory at home for an order of a treatment. It asks the same as the home services, but for itself.

type Cities = Answer<DeliveryCity[] | null>;
type Requested = Answer<string | null>;

export const LaboratoryTreatmentActions = types('laboratoryTreatment', {
  InitLaboratoryTreatment: is<object>('INIT_LABORATORY_TREATMENTS'),
  LaboratoryTreatment: is<PostParamsDeliveryLaboratory>('LABORATORY_TREATMENTS'),
  LaboratoryTreatmentSuccess: is<Requested>('LABORATORY_TREATMENTS_SUCCESS'),
  LaboratoryTreatmentError: is<Failure>('LABORATORY_TREATMENTS_ERROR'),
  ResetErrorMessage: is<object>('RESET_ERROR_LABORATORY_TREATMENTS'),
  InitDeliveryCities: is<object>(),
  DeliveryCities: is<object>(),
  DeliveryCitiesSuccess: is<Cities>(),
  DeliveryCitiesError: is<Failure>(),
  ResetErrorMessageCities: is<object>('RESET_ERROR_CITIES'),
});
const T = LaboratoryTreatmentActions;

export const InitLaboratoryTreatment = () => act(T.InitLaboratoryTreatment, {});
export const LaboratoryTreatment = creator(T.LaboratoryTreatment);
export const LaboratoryTreatmentSuccess = creator(T.LaboratoryTreatmentSuccess);
export const LaboratoryTreatmentError = failure(T.LaboratoryTreatmentError);
export const ResetErrorMessageLabortory = () => act(T.ResetErrorMessage, {});
export const InitLaboratoryTreatmentCities = () => act(T.InitDeliveryCities, {});
export const LaboratoryTreatmentCities = () => act(T.DeliveryCities, {});
export const LaboratoryTreatmentCitiesSuccess = creator(T.DeliveryCitiesSuccess);
export const LaboratoryTreatmentCitiesFailure = failure(T.DeliveryCitiesError);
export const ResetErrorMessageCities = () => act(T.ResetErrorMessageCities, {});

export const initialLaboratoryTreatmentState = { ...notLoading, laboratoryTreatment: null as Requested | null };
export const LaboratoryTreatmentReducer = reducer(
  initialLaboratoryTreatmentState,
  T,
  { InitLaboratoryTreatment: reset, ResetErrorMessage: noError },
  { LaboratoryTreatment: { data: 'laboratoryTreatment' } },
);

export const initialLaboratoryCitiesState = { ...notLoading, deliveryCities: null as Cities | null };
export const LaboratoryCitiesReducer = reducer(
  initialLaboratoryCitiesState,
  T,
  { InitDeliveryCities: reset, ResetErrorMessageCities: noError, ResetErrorMessage: noError },
  { DeliveryCities: { data: 'deliveryCities' } },
);

export const LaboratoryTreatmentEpic = effect(
  T.LaboratoryTreatment,
  (args, { deliveryService }) => deliveryService.invokeDeliveryLaboratory(args),
  LaboratoryTreatmentSuccess,
  LaboratoryTreatmentError,
);
export const LaboratoryTreatmenCitiesEpic = effect(
  T.DeliveryCities,
  (_, { deliveryService }) => deliveryService.invokeDeliveryCities(),
  LaboratoryTreatmentCitiesSuccess,
  LaboratoryTreatmentCitiesFailure,
);
