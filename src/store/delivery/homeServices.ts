import type { Answer } from '@/core/answer';
import type {
  DeliveryCity,
  PostParamsDeliveryLaboratory,
  PostParamsDeliveryPharmacy,
} from '@/features/delivery/data/records';
import { act, creator, effect, type Failure, failure, is, reducer, reset, types } from '../kit';
import { noError, notLoading } from '../shapes';

// Medicines and laboratory at home, asked for from the screens of home services.

type Cities = Answer<DeliveryCity[] | null>;
type Requested = Answer<string | null>;

export const DeliveryActions = types('delivery', {
  InitDeliveryPharmacy: is<object>(),
  DeliveryPharmacy: is<PostParamsDeliveryPharmacy>(),
  DeliveryPharmacySuccess: is<Requested>(),
  DeliveryPharmacyError: is<Failure>(),
  ResetErrorMessage: is<object>('RESET_ERROR'),
  InitDeliveryCities: is<object>(),
  DeliveryCities: is<object>(),
  DeliveryCitiesSuccess: is<Cities>(),
  DeliveryCitiesError: is<Failure>(),
  ResetErrorMessageCities: is<object>('RESET_ERROR_CITIES'),
  InitDeliveryLabortory: is<object>('INIT_DELIVERY_LABORATORY'),
  DeliveryLabortory: is<PostParamsDeliveryLaboratory>('DELIVERY_LABORATORY'),
  DeliveryLabortorySuccess: is<Requested>('DELIVERY_LABORATORY_SUCCESS'),
  DeliveryLabortoryError: is<Failure>('DELIVERY_LABORATORY_ERROR'),
  ResetErrorMessageLabortory: is<object>('RESET_ERROR_LABORATORY'),
});
const T = DeliveryActions;

export const InitiateDeliveryPharmacy = () => act(T.InitDeliveryPharmacy, {});
export const DeliveryPharmacy = creator(T.DeliveryPharmacy);
export const DeliveryPharmacySuccess = creator(T.DeliveryPharmacySuccess);
export const DeliveryPharmacyFailure = failure(T.DeliveryPharmacyError);
export const resetErrorMessagePharmacy = () => act(T.ResetErrorMessage, {});
export const InitDeliveryCities = () => act(T.InitDeliveryCities, {});
export const DeliveryCities = () => act(T.DeliveryCities, {});
export const DeliveryCitiesSuccess = creator(T.DeliveryCitiesSuccess);
export const DeliveryCitiesFailure = failure(T.DeliveryCitiesError);
export const ResetErrorMessageCities = () => act(T.ResetErrorMessageCities, {});
export const InitiateDeliveryLaboratory = () => act(T.InitDeliveryLabortory, {});
export const DeliveryLaboratory = creator(T.DeliveryLabortory);
export const DeliveryLaboratorySuccess = creator(T.DeliveryLabortorySuccess);
export const DeliveryLaboratoryFailure = failure(T.DeliveryLabortoryError);
export const ResetErrorMessageLabortory = () => act(T.ResetErrorMessageLabortory, {});

export const initialDeliveryPharmacyState = { ...notLoading, deliveryPharmacy: null as Requested | null };
export const DeliveryPharmacyReducer = reducer(
  initialDeliveryPharmacyState,
  T,
  { InitDeliveryPharmacy: reset, ResetErrorMessage: noError },
  { DeliveryPharmacy: { data: 'deliveryPharmacy' } },
);

export const initialDeliveryCitiesState = { ...notLoading, deliveryCities: null as Cities | null, citiesLoaded: false };
export const DeliveryCitiesReducer = reducer(
  initialDeliveryCitiesState,
  T,
  { InitDeliveryCities: reset, ResetErrorMessageCities: noError, ResetErrorMessage: noError },
  { DeliveryCities: { data: 'deliveryCities', done: { citiesLoaded: true }, failed: { citiesLoaded: false } } },
);

export const initialDeliveryLaboratoryState = {
  ...notLoading,
  deliveryLaboratory: null as Requested | null,
  laboratoryLoaded: false,
};
export const DeliveryLaboratoryReducer = reducer(
  initialDeliveryLaboratoryState,
  T,
  { InitDeliveryLabortory: reset, ResetErrorMessageLabortory: noError },
  {
    DeliveryLabortory: {
      data: 'deliveryLaboratory',
      done: { laboratoryLoaded: true },
      failed: { laboratoryLoaded: false },
    },
  },
);

export const DeliveryPharmacyEpic = effect(
  T.DeliveryPharmacy,
  (args, { deliveryService }) => deliveryService.invokeDeliveryPharmacy(args),
  DeliveryPharmacySuccess,
  DeliveryPharmacyFailure,
);
export const DeliveryCitiesEpic = effect(
  T.DeliveryCities,
  (_, { deliveryService }) => deliveryService.invokeDeliveryCities(),
  DeliveryCitiesSuccess,
  DeliveryCitiesFailure,
);
export const DeliveryLaboratoryEpic = effect(
  T.DeliveryLabortory,
  (args, { deliveryService }) => deliveryService.invokeDeliveryLaboratory(args),
  DeliveryLaboratorySuccess,
  DeliveryLaboratoryFailure,
);
