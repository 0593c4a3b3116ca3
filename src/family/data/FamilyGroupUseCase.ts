import { canalOrigen, HttpClient } from '@/core/http';
import { once } from '@/core/once';
import { escaped, queryOf } from '@/core/query';
import {
  DtoToFamiliarPayload,
  DtoToKinshipPayload,
  DtoToOneFamiliarPayload,
  DtoToPayload,
  type FamiliarQuery,
  type FamPutParams,
  type PostFamiliarParams,
  PostFamiliarParamsToDto,
  PutFamiliarParamsToDto,
} from './records';
import type { FamilyGroupUseCase as Service } from './useCases';

/** The people whom the user looks after, at the servers' "perfil" addresses. */
export class FamilyGroupRepository {
  _iHttpService = new HttpClient();

  async getFamilyGroup$(codigoUsuario: string, codigoRastreo: string, tipoFlujo: string) {
    const asked = queryOf('codigoUsuario incluyeUsuarioSesion=S codigoRastreo tipoFlujo', {
      codigoUsuario,
      codigoRastreo,
      tipoFlujo,
    });
    return DtoToFamiliarPayload(await this._iHttpService.get(`perfil/migrupo?${asked}`, true));
  }
  async deleteDelFamilyGroup$(idRelacion: string) {
    return DtoToPayload(await this._iHttpService.delete(`perfil/migrupo/${escaped(idRelacion)}`));
  }
  async getFamiliar$(params: FamiliarQuery) {
    const asked = queryOf('codigoUsuario numeroIdentificacion tipoIdentificacion', params);
    return DtoToOneFamiliarPayload(await this._iHttpService.get(`perfil/personas?${asked}`, true));
  }
  async getKinships$() {
    return DtoToKinshipPayload(await this._iHttpService.get('perfil/tiposparentesco'));
  }
  async postFamiliar$(params: PostFamiliarParams) {
    const body = PostFamiliarParamsToDto(params);
    return DtoToPayload(await this._iHttpService.post('perfil/migrupo', body, null, canalOrigen));
  }
  async putFamiliar$(params: FamPutParams) {
    const body = PutFamiliarParamsToDto(params);
    return DtoToPayload(await this._iHttpService.put('perfil/migrupo', body, null, canalOrigen));
  }
}

export class FamilyGroupUseCase implements Service {
  _familyGroupRepository = new FamilyGroupRepository();

  invokeFamilyGroup = (user: { identificacion: string }, codigoRastreo: string, tipoFlujo: string) =>
    this._familyGroupRepository.getFamilyGroup$(user.identificacion, codigoRastreo, tipoFlujo);
  invokeDelFamilyGroup = (idRelacion: string) => this._familyGroupRepository.deleteDelFamilyGroup$(idRelacion);
  invokeGetFamiliar = (params: FamiliarQuery) => this._familyGroupRepository.getFamiliar$(params);
  invokeGetKinships = () => this._familyGroupRepository.getKinships$();
  invokePostFamiliar = (params: PostFamiliarParams) => this._familyGroupRepository.postFamiliar$(params);
  invokePutFamiliar = (params: FamPutParams) => this._familyGroupRepository.putFamiliar$(params);
}

export const FamilyGroupUseCaseSingleton = { getInstanceFamilyGroupUseCase: once(() => new FamilyGroupUseCase()) };
