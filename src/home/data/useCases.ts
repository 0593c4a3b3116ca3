import type { Answer } from '@/core/answer';
import type { Configuration, ConfigurationsParams, LocationsParams, MedicalCenter } from './records';

export interface ConfigurationsUseCase {
  invokeGetConfigurations(asked: ConfigurationsParams): Promise<Answer<Configuration | null>>;
}

export interface LocationsUseCase {
  invokeLocations(asked: LocationsParams, codigoRastreo: string | null): Promise<Answer<MedicalCenter[]>>;
}
