import { type NavigationAction, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectChooseDoctor } from '@/store/booking/selectors';
import { useSelector } from '@/store/hooks';
import { chooseTherapiesAgain, releaseTherapies, therapiesOf } from '../../heldTherapies';

/** To the screen before or after this one, with all that has been chosen. */
const ownSteps = ['POP', 'POP_TO'];

/**
 * Asks before the back key loses what has been chosen, and before anything else does while hours are held for several
 * therapies. Only when one of them is being changed does "Atrás" lead back to their list without a question.
 */
export function useLeaving() {
  const navigation = useNavigation();
  const task = useTask();
  const [stopped, setStopped] = useState<NavigationAction | null>(null);

  const leave = useEffectEvent((event: { data: { action: NavigationAction }; preventDefault: () => void }) => {
    const { action } = event.data;
    const state = reduxState.getState();
    const byKey = action.type === 'GO_BACK' && !action.source; // the app's own controls say on which screen they stand
    const holds = therapiesOf(state).length > 0 && !(state.ChooseDoctor.esEditMultiterapia && action.source);
    if (ownSteps.includes(action.type) || !(byKey || holds)) return;
    event.preventDefault();
    setStopped(action);
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => leave(event)), [navigation]);
  // A swipe would be gone before anybody could ask.
  const { esMultiterapia, esEditMultiterapia } = useSelector(selectChooseDoctor);
  const gestureEnabled = !esMultiterapia || esEditMultiterapia;
  useEffect(() => navigation.setOptions({ gestureEnabled }), [navigation, gestureEnabled]);

  const goAnyway = () => {
    if (!stopped) return;
    setStopped(null);
    if (therapiesOf(reduxState.getState()).length && stopped.type !== 'RESET') return task.run(chooseTherapiesAgain);
    releaseTherapies();
    navigation.dispatch(stopped);
  };
  return {
    task,
    isLeaving: !!stopped,
    stay: () => setStopped(null),
    goAnyway,
    back: () => navigation.dispatch(StackActions.pop()),
  };
}
