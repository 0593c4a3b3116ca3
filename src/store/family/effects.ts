import { type Answer, answerOf, isSuccess, RequestError } from '@/core/answer';
import type { FamilyGroupUseCase } from '@/features/family/data/useCases';
import { effect, type Type } from '../kit';
import * as to from './actions';

const { FamilyGroupActions } = to;

export const familyGroupEpic = effect(
  FamilyGroupActions.FamilyGroup,
  (user, { familyGroupService }, { versionControl, signIn }) =>
    familyGroupService.invokeFamilyGroup({
      ...user,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  ({ data }) => to.familyGroupSuccess({ familiarList: data }),
  to.familyGroupFailure,
  { newest: true },
);

const notFound = 'Persona con esa identificación no encontrada';
export const getFamiliarEpic = effect(
  FamilyGroupActions.GetFamiliar,
  async (args, { familyGroupService }) => {
    const answer = await familyGroupService.invokeGetFamiliar(args).catch((error) => {
      throw answerOf(error)?.code === 404 ? new RequestError(notFound, answerOf(error)) : error;
    });
    if (answer.code === 404 || (isSuccess(answer) && !answer.data.length)) throw new RequestError(notFound, answer);
    return answer;
  },
  ({ data }) => to.getFamiliarSuccess({ gettedFamiliar: data }),
  to.getFamiliarError,
  { newest: true },
);
export const getKinshipsEpic = effect(
  FamilyGroupActions.GetKinships,
  (_, { familyGroupService }) => familyGroupService.invokeGetKinships(),
  ({ data }) => to.getKinshipsSuccess({ parentescos: data }),
  to.familyGroupFailure,
);

/**
 * A change of the group: the text that says so comes only with its answer, and then the group as it now is. After a failure
 * the screens read it, to see whether the change was made.
 */
const change = <P extends { credentials: { identificacion: string } }>(
  type: Type<P, string>,
  call: (service: FamilyGroupUseCase, args: P) => Promise<Answer>,
  text: string,
) =>
  effect(
    type,
    (args, { familyGroupService }) => call(familyGroupService, args),
    (_, { credentials }) => [to.delFamilyGroupSuccess(text), to.familyGroup(credentials)],
    to.familyGroupFailure,
  );
export const delFamilyGroupEpic = change(
  FamilyGroupActions.DelFamilyGroup,
  (service, { idRelation }) => service.invokeDelFamilyGroup({ idRelacion: idRelation }),
  'Persona eliminada de tu grupo.',
);
export const postFamiliarEpic = change(
  FamilyGroupActions.PostFamiliar,
  (service, { params }) => service.invokePostFamiliar(params),
  'Persona agregada exitosamente.',
);
export const putFamiarEpic = change(
  FamilyGroupActions.PutFamiliar,
  (service, { params }) => service.invokePutFamiliar(params),
  '', // its screen says it in a dialog
);

export const effects = [
  familyGroupEpic,
  delFamilyGroupEpic,
  getFamiliarEpic,
  getKinshipsEpic,
  postFamiliarEpic,
  putFamiarEpic,
];
