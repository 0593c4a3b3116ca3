import { useNavigation } from '@react-navigation/native';
import { unlessDone } from '@/core/answer';
import { useScreenTracking } from '@/session/tracking';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import { delFamilyGroup, setFamiliar } from '@/store/family/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import type { Familiar } from '../../data/records';
import { readFamily, useFamily } from '../../useFamily';

export type FamilyGroupProps = ReturnType<typeof useFamilyGroupAction>;

export function useFamilyGroupAction() {
  useScreenTracking('Familia y amigos');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const identificacion = useSelector(selectUserId);
  const { people, query } = useFamily();
  const task = useTask();

  return {
    relatives: people.slice(1),
    query,
    task,
    handleDelete: (idRelacion: string) =>
      task.run(async () => {
        const removed = await request(delFamilyGroup(idRelacion, { identificacion })).catch(
          unlessDone(async () => !(await readFamily(identificacion)).some((one) => one.idRelacion === idRelacion)),
        );
        showSuccessMessage(removed ?? 'Esta persona ya no está en tu grupo.');
      }),
    navigateToAddFamiliar: () => navigation.navigate('AddFamiliar'),
    navigateToEditFamiliar: (familiar: Familiar) => {
      dispatch(setFamiliar(familiar));
      navigation.navigate('EditFamiliar');
    },
  };
}
