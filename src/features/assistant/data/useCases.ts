import { get } from '@/core/endpoint';
import { once } from '@/core/once';
import { DtoToRelativesPayload, DtoToSuggestedAvailabilityPayload } from './records';

const IntelligentSchedulingRepository = {
  getRelatives$: get(
    'perfil/migrupo',
    'codigoUsuario incluyeUsuarioSesion codigoRastreo tipoFlujo',
    DtoToRelativesPayload,
    {
      channel: false,
    },
  ),
  getSuggested$: get(
    'agenda/disponibilidadSugerida',
    'codigoEmpresa idPaciente codigoEspecialidad aplicaOnline codigoServicio codigoPrestacion esPlanStar codigoRastreo tipoFlujo',
    DtoToSuggestedAvailabilityPayload,
  ),
};

export class IntelligentSchedulingUseCase {
  invokeRelatives = IntelligentSchedulingRepository.getRelatives$;
  invokeSuggestedAvailability = IntelligentSchedulingRepository.getSuggested$;
}

export const IntelligentSchedulingUseCaseSingleton = {
  getInstanceIntelligentSchedulingUseCase: once(() => new IntelligentSchedulingUseCase()),
};

export const services = {
  intelligentSchedulingInService: IntelligentSchedulingUseCaseSingleton.getInstanceIntelligentSchedulingUseCase,
};
