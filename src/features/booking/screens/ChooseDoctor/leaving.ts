import { CommonActions, type NavigationAction, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { navigation as root } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { deleteAppointments } from '@/store/booking/actions';
import { selectChooseDoctor } from '@/store/booking/selectors';
import { useSelector } from '@/store/hooks';
import { setTherapiesSelected } from '@/store/treatments/multipleTherapies';
import { therapiesOf } from './requests';

/** Gives back the hours that are held for several therapies. */
const release = () => {
  const held = therapiesOf(reduxState.getState()).flatMap((one) => one.dataReservePrice?.data?.codigoReserva || []);
  if (held.length) reduxState.dispatch(deleteAppointments(held));
  reduxState.dispatch(setTherapiesSelected(null));
};

/** Gives up the booking of several therapies: whatever is held is free again, and they are chosen anew. */
export const chooseTherapiesAgain = () => {
  release();
  root.dispatch((state) => {
    const place = state.routes.findIndex(({ name }) => name === 'MultipleTherapies');
    const below = state.routes.slice(0, place);
    const fresh = { name: 'MultipleTherapies', key: `MultipleTherapies-${Date.now()}` };
    return CommonActions.reset({ ...state, index: below.length, routes: [...below, fresh] });
  });
};

/** To the screen before or after this one, with all that has been chosen. */
const ownSteps = ['POP', 'POP_TO'];

/**
 * Asks before the back key loses what has been chosen, and before anything else does while hours are held for several
 * therapies. Only when one of them is being changed does "Atrás" lead back to their list without a question.
 */
export function useLeaving() {
  const navigation = useNavigation();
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
    if (therapiesOf(reduxState.getState()).length && stopped.type !== 'RESET') return chooseTherapiesAgain();
    release();
    navigation.dispatch(stopped);
  };
  return {
    isLeaving: !!stopped,
    stay: () => setStopped(null),
    goAnyway,
    back: () => navigation.dispatch(StackActions.pop()),
  };
}
