import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { selectSignInState } from '@/store/account/selectors';
import {
  delFamilyGroup,
  delFamilyGroupSuccess,
  FamilyGroupActions,
  getFamiliar,
  getKinships,
  postFamiliar,
  putFamiliar,
  setFamiliar,
} from '@/store/family/actions';
import { selectFamilyGroup } from '@/store/family/selectors';
import { useAnswer, useDispatch, useSelector } from '@/store/hooks';
import type { Action } from '@/store/kit';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import type { Familiar, FamPutParams, OneFamiliar, PostFamiliarParams } from '../data/records';
import { useFamily } from '../useFamily';

const refusals: string[] = [FamilyGroupActions.FamilyGroupError, FamilyGroupActions.GetFamiliarError];
const refusalOf = (result: Action | null): string | null =>
  result && refusals.includes(result.type) ? result.payload.error : null;

/** What the family's screens ask of the servers. Nothing counts as done before they have agreed. */
export const useFamilyGroupAction = () => {
  const dispatch = useDispatch();
  const { people: familyMembers, ...reading } = useFamily();
  const { settedFamiliar } = useSelector(selectFamilyGroup);
  const codigoUsuario = useSelector(selectSignInState).numeroIdentificacion ?? '';
  const credentials = { identificacion: codigoUsuario };
  const [busy, setBusy] = useState(false);
  const [message, say] = useState<string | null>(null);

  /** Gives the servers' result, or null when they have refused, which `tell` gets to know. */
  const ask = async (request: Action, tell: (refusal: string) => void = say) => {
    setBusy(true);
    const result = await dispatch(request);
    setBusy(false);
    const refusal = refusalOf(result);
    if (refusal) tell(refusal);
    return refusal ? null : result;
  };
  const change = async (request: Action) => {
    const done = await ask(request);
    if (done?.payload) {
      showSuccessMessage(done.payload);
      dispatch(delFamilyGroupSuccess(''));
    }
    return !!done;
  };

  return {
    familyMembers,
    reading,
    kinships: useKinships(),
    settedFamiliar,
    busy,
    message,
    say,
    handleDelete: (idRelacion: string) => change(delFamilyGroup(idRelacion, credentials)),
    getPersona: async (asked: Pick<OneFamiliar, 'tipoIdentificacion' | 'numeroIdentificacion'>) => {
      const found = await ask(getFamiliar({ ...asked, codigoUsuario }), showDangerMsg);
      return (found?.payload.gettedFamiliar[0] ?? null) as OneFamiliar | null;
    },
    postGrupoFamiliar: (params: Omit<PostFamiliarParams, 'codigoUsuario'>) =>
      change(postFamiliar({ ...params, codigoUsuario }, credentials)),
    putGrupoFamiliar: (params: FamPutParams) => change(putFamiliar(params, credentials)),
  };
};

/** In which ways people can be related. */
const useKinships = () => ({
  ...useAnswer(getKinships(), FamilyGroupActions.GetKinshipsSuccess),
  parentescos: useSelector(selectFamilyGroup).parentescos,
});

export const useFamilyGroupPresenter = () => {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return {
    navigateToAddFamiliar: () => navigation.navigate('AddFamiliar'),
    navigateToEditFamiliar: (familiar: Familiar) => {
      dispatch(setFamiliar(familiar));
      navigation.navigate('EditFamiliar');
    },
    navigateToFamilyGroup: () => navigation.navigate('FamilyGroup'),
  };
};
