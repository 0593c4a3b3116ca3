/*
 * Lets the user pick a daily goal for the indicator held in the store. The goals on offer are
 * loaded by the indicator's id, and a choice is saved on the server first, then written to the
 * store, after which the statistics open. The loading of the list and the saving report their
 * states separately.
 */
import { useNavigation } from '@react-navigation/native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import {
  HealthSynchroIndicatorsGoals,
  HealthSynchroSetCurrentGoal,
  HealthSynchroSetCurrentIndicator,
  HealthSynchroSpecificGoal,
} from '@/store/health/actions';
import { selectCurrentIndicator } from '@/store/health/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { Page } from '@/ui/frames/Page';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import type { Goal } from '../../data/records';

/**
 * Shown as the chosen item while the indicator has no goal. It is not saved by being shown.
 */
const defaultGoal: Goal = { id: 1, valor: 1000, descripcion: 'meta por defecto' };
/**
 * Carries the whole goal along with label and value, so that saving needs no second search of the
 * list. A goal without an id gets the value 0, which the change handler ignores.
 */
const itemOf = (goal: Goal) => ({ label: String(goal.valor ?? 0), value: goal.id ?? 0, goal });

export default function HealthSynchronizationGoalsScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const user = useSelector(selectUserId);
  const indicator = useSelector(selectCurrentIndicator);
  const id = indicator.id ?? 0;
  // An id of 0 means that no indicator was chosen; the goals are then not asked for.
  const enabled = useParamsGuard(!!id);
  const goals = useQuery([id], () => request(HealthSynchroIndicatorsGoals(id)), { enabled });
  const task = useTask();

  const save = async (idMeta: number, meta: Goal) => {
    // Comes first and is awaited: when it fails, the lines below do not run, the store keeps the
    // old goal and the task shows the error.
    await request(HealthSynchroSpecificGoal(user, idMeta));
    // The new goal's id is part of the key of the statistics queries, so this change makes them
    // ask again.
    dispatch(HealthSynchroSetCurrentIndicator({ ...indicator, meta }));
    // The goal's value is also held on its own in the store. Both must change together, or the
    // goal card and the bars would follow different goals.
    dispatch(HealthSynchroSetCurrentGoal(meta.valor ?? 0));
    navigation.navigate('HealthSynchronizationStatsScreen');
  };

  return (
    <Page title="Pasos">
      <SectionHead title="Meta diaria" />
      <HalboPicker
        hasNoLabel
        title="Metas"
        placeholder="Seleccionar una Meta"
        items={goals.data?.map(itemOf)}
        item={itemOf(indicator.meta ?? defaultGoal)}
        disabled={!goals.data}
        onItemChange={({ value, goal }) => value && task.run(() => save(value, goal), { onError: showDangerMsg })}
      />
      <Txt tone="neutral">
        Al definir una meta de pasos diarios podrás conocer si estás teniendo éxito en tu plan de bienestar y vida
        saludable ¡Ánimo!
      </Txt>
      <QueryStatus query={goals} />
      <TaskStatus task={task} />
    </Page>
  );
}
