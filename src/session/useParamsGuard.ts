import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Constant } from '@/core/settings';
import { showDangerMsg } from '@/ui/dialogs/flash';

/**
 * Leaves a screen that was opened without what it needs, and says so in a banner. Only the opening counts: a flow may
 * clear its context while the screen is still mounted. Returns whether the screen stays.
 */
export function useParamsGuard(hasParams: boolean, leaveTo: 'back' | 'home' = 'back') {
  const navigation = useNavigation();
  const [stays] = useState(hasParams);

  const leave = useEffectEvent(() => {
    showDangerMsg(Constant.messageParameterError);
    if (leaveTo === 'back' && navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('RiVuzur');
  });
  useEffect(() => {
    if (!stays) leave();
  }, [stays]);

  return stays;
}
