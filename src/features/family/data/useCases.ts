import { del, get, post, put } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  DtoToFamiliarPayload,
  DtoToKinshipPayload,
  DtoToOneFamiliarPayload,
  DtoToPayload,
  PostFamiliarParamsToDto,
  PutFamiliarParamsToDto,
} from './records';

export const FamilyGroupRepository = {
  getFamilyGroup$: get(
    'perfil/migrupo',
    'codigoUsuario:identificacion incluyeUsuarioSesion==S codigoRastreo tipoFlujo',
    DtoToFamiliarPayload,
  ),
  deleteDelFamilyGroup$: del('perfil/migrupo/{idRelacion}', '', DtoToPayload),
  getFamiliar$: get(
    'perfil/personas',
    'codigoUsuario numeroIdentificacion tipoIdentificacion',
    DtoToOneFamiliarPayload,
  ),
  getKinships$: get('perfil/tiposparentesco', '', DtoToKinshipPayload),
  postFamiliar$: post('perfil/migrupo', '', DtoToPayload, { toDto: PostFamiliarParamsToDto }),
  putFamiliar$: put('perfil/migrupo', '', DtoToPayload, { toDto: PutFamiliarParamsToDto }),
};

export class FamilyGroupUseCase {
  invokeFamilyGroup = FamilyGroupRepository.getFamilyGroup$;
  invokeDelFamilyGroup = FamilyGroupRepository.deleteDelFamilyGroup$;
  invokeGetFamiliar = FamilyGroupRepository.getFamiliar$;
  invokeGetKinships = FamilyGroupRepository.getKinships$;
  invokePostFamiliar = FamilyGroupRepository.postFamiliar$;
  invokePutFamiliar = FamilyGroupRepository.putFamiliar$;
}

export const FamilyGroupUseCaseSingleton = { getInstanceFamilyGroupUseCase: once(() => new FamilyGroupUseCase()) };

export const services = { familyGroupService: FamilyGroupUseCaseSingleton.getInstanceFamilyGroupUseCase };
