import type { Answer } from '@/core/answer';
import type { Configuration, ConfigurationsParams, LocationsParams, MedicalCenter } from './records';

export interface ConfigurationsUseCase {
  invokeGetConfigurations(args: ConfigurationsParams): Promise<Answer<Configuration | null>>;
}

export interface LocationsUseCase {
  invokeLocations(args: LocationsParams, codigoRastreo: string | null): Promise<Answer<MedicalCenter[]>>;
}
