import type { Answer } from '@/core/answer';
import type { Familiar, FamiliarQuery, FamPutParams, Kinship, OneFamiliar, PostFamiliarParams } from './records';

export interface FamilyGroupUseCase {
  invokeFamilyGroup(
    user: { identificacion: string },
    codigoRastreo: string,
    tipoFlujo: string,
  ): Promise<Answer<Familiar[]>>;
  invokeDelFamilyGroup(idRelacion: string): Promise<Answer>;
  invokeGetFamiliar(asked: FamiliarQuery): Promise<Answer<OneFamiliar[]>>;
  invokeGetKinships(): Promise<Answer<Kinship[]>>;
  invokePostFamiliar(params: PostFamiliarParams): Promise<Answer>;
  invokePutFamiliar(params: FamPutParams): Promise<Answer>;
}
