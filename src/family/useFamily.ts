import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { reduxState } from '@/store/access';
import { selectSignInState } from '@/store/account/selectors';
import { FamilyGroupActions, familyGroup } from '@/store/family/actions';
import { selectFamiliars } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';

/** The user and his relatives, read again each time the screen comes into view. What is known already shows at once. */
export const useFamily = () => {
  const dispatch = useDispatch();
  const people = useSelector(selectFamiliars);
  const identificacion = useSelector(selectSignInState).numeroIdentificacion ?? '';
  const [asking, setAsking] = useState(true);
  const [trouble, setTrouble] = useState<string | null>(null);

  const again = useCallback(async () => {
    setAsking(true);
    setTrouble(null);
    const result = await dispatch(familyGroup({ identificacion }));
    if (!result) return; // somebody has asked later
    setAsking(false);
    if (result.type !== FamilyGroupActions.FamilyGroupError) return;
    if (selectFamiliars(reduxState.getState()).length) showDangerMsg(result.payload.error);
    else setTrouble(result.payload.error);
  }, [dispatch, identificacion]);
  useFocusEffect(
    useCallback(() => {
      again();
    }, [again]),
  );

  return { people, loading: asking && !people.length, trouble, again };
};
