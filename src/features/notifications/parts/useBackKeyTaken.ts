import { useFocusEffect } from '@react-navigation/native';
import { onBackKey } from '@/ui/layers/device';
import { markPushHandled } from '../pushRouting';

const takeBackKey = () =>
  onBackKey(() => {
    markPushHandled();
    return true;
  });

/** The screen is left by its own buttons only. Screens that open above it have the back key again. */
export const useBackKeyTaken = () => useFocusEffect(takeBackKey);
