import type { Answer } from '@/core/answer';
import type { LocationsParams, MedicalCenter } from './records';

export interface LocationsUseCase {
  invokeLocations(args: LocationsParams, codigoRastreo: string | null): Promise<Answer<MedicalCenter[]>>;
}
