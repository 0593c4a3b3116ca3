import { get, put } from '@/core/endpoint';
import { once } from '@/core/once';
import { DtoToKYUDeletePayload, DtoToKYUPayload } from './records';

export const KYURepository = {
  getKYU$: get('agenda/reservas/ingresos', 'idPaciente', DtoToKYUPayload),
  putKYUDelete$: put('agenda/eliminarReserva', 'codigoReserva', DtoToKYUDeletePayload, { channel: false }),
};

export class KYUUseCase {
  invokeKYU = (idPaciente: string | number) => KYURepository.getKYU$({ idPaciente });
  invokeKYUDelete = (codigoReserva: string) => KYURepository.putKYUDelete$(undefined, { codigoReserva });
}

export const KYUUseCaseSingleton = { getInstanceKYUUseCase: once(() => new KYUUseCase()) };

export const services = { KYUInService: KYUUseCaseSingleton.getInstanceKYUUseCase };
