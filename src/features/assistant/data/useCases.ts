import type { Answer } from '@/core/answer';
import type { Relative, SuggestedAvailability } from './records';

type Code = string | number | null;

export interface IntelligentSchedulingUseCase {
  invokeRelatives(
    codigoUsuario: string,
    incluyeUsuarioSesion: string,
    codigoRastreo: string,
    tipoFlujo: string,
  ): Promise<Answer<Relative[]>>;
  invokeSuggestedAvailability(
    codigoEmpresa: string,
    idPaciente: string | null,
    codigoEspecialidad: Code,
    aplicaOnline: string,
    codigoServicio: Code,
    codigoPrestacion: Code,
    esPlanStar: string | boolean,
    codigoRastreo: string | null,
    tipoFlujo: string,
  ): Promise<Answer<SuggestedAvailability[]>>;
}
