import { get, post } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  DtoToDeliveryCitiesPayload,
  DtoToDeliveryPayload,
  DtoToDeliveryPreviousPreparationPayload,
  PostParamsDeliveryLaboratoryToDto,
  PostParamsDeliveryPharmacyToDto,
} from './records';

export const DeliveryRepository = {
  postDeliveryPharmacy$: post('domicilio/farmacia/solicitud', '', DtoToDeliveryPayload, {
    toDto: PostParamsDeliveryPharmacyToDto,
    channel: false,
  }),
  getDeliveryCities$: get('domicilio/laboratorio/ciudades', '', DtoToDeliveryCitiesPayload),
  postDeliveryLaboratory$: post('domicilio/laboratorio/solicitud', '', DtoToDeliveryPayload, {
    toDto: PostParamsDeliveryLaboratoryToDto,
    channel: false,
  }),
  getPreviousPreparation$: get(
    'domicilio/laboratorio/preparacionPrevia',
    'codigoSolicitud',
    DtoToDeliveryPreviousPreparationPayload,
  ),
};

export class DeliveryUseCase {
  invokeDeliveryPharmacy = DeliveryRepository.postDeliveryPharmacy$;
  invokeDeliveryCities = DeliveryRepository.getDeliveryCities$;
  invokeDeliveryLaboratory = DeliveryRepository.postDeliveryLaboratory$;
  invokeDeliveryPreviousPreparation = (codigoSolicitud: number) =>
    DeliveryRepository.getPreviousPreparation$({ codigoSolicitud });
}

export const DeliveryUseCaseSingleton = { getInstanceDelivery: once(() => new DeliveryUseCase()) };

export const services = { deliveryService: DeliveryUseCaseSingleton.getInstanceDelivery };
