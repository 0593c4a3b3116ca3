import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useScreenTracking } from '@/session/tracking';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { putFamiliar } from '@/store/family/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import type { FamPutParams } from '../../data/records';
import { useKinships } from '../../useFamily';

export type EditFamiliarProps = ReturnType<typeof useEditFamiliarAction>;

export function useEditFamiliarAction() {
  useScreenTracking('Familia y amigos / detalle familiar');
  const navigation = useNavigation();
  const identificacion = useSelector(selectUserId);
  const [member] = useState(() => reduxState.getState().familyGroup.settedFamiliar ?? {}); // as the screen opened
  const [saved, setSaved] = useState(false);
  const kinships = useKinships();
  const task = useTask();

  const putGrupoFamiliar = (changes: Omit<FamPutParams, 'idRelacion'>) =>
    task.run(async () => {
      await request(putFamiliar({ ...changes, idRelacion: member.idRelacion ?? '' }, { identificacion }));
      setSaved(true);
    });
  const navigateToFamilyGroup = () => navigation.navigate('FamilyGroup');

  return { member, kinships, task, saved, putGrupoFamiliar, navigateToFamilyGroup };
}
