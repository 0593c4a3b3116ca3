import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { unlessDone } from '@/core/answer';
import { useScreenTracking } from '@/session/tracking';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { putFamiliar } from '@/store/family/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import type { Familiar, FamPutParams } from '../../data/records';
import { readFamily, useKinships } from '../../useFamily';

type Changes = Omit<FamPutParams, 'idRelacion'>;
const shows = ({ esAdmin, codigoParentesco }: Partial<Familiar>, changes: Changes) =>
  esAdmin === changes.esAdmin && String(codigoParentesco) === changes.codigoParentesco;

export type EditFamiliarProps = ReturnType<typeof useEditFamiliarAction>;

export function useEditFamiliarAction() {
  useScreenTracking('Familia y amigos / detalle familiar');
  const navigation = useNavigation();
  const identificacion = useSelector(selectUserId);
  const [member] = useState(() => reduxState.getState().familyGroup.settedFamiliar ?? {}); // as the screen opened
  const [saved, setSaved] = useState(false);
  const kinships = useKinships();
  const task = useTask();

  const putGrupoFamiliar = (changes: Changes) =>
    task.run(async () => {
      await request(putFamiliar({ ...changes, idRelacion: member.idRelacion ?? '' }, { identificacion })).catch(
        unlessDone(async () => {
          const now = (await readFamily(identificacion)).find((one) => one.idRelacion === member.idRelacion);
          return !!now && shows(now, changes) && !shows(member, changes);
        }),
      );
      setSaved(true);
    });
  const navigateToFamilyGroup = () => navigation.navigate('FamilyGroup');

  return { member, kinships, task, saved, putGrupoFamiliar, navigateToFamilyGroup };
}
