import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, BackHandler, type View } from 'react-native';

/** Whether animations run beside the app's own thread. */
export const drawsNatively = true;

/** Calls `back` for the back key; true means that the key has been used. Gives the function that ends it. */
export const onBackKey = (back: () => boolean) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', back);
  return () => listener.remove();
};

/** Brings the screen reader to a layer that has come to the top. It leaves by itself what is hidden from it. */
export const useFocus = (view: RefObject<View | null>, asleep: boolean, takesFocus: boolean) =>
  useEffect(() => {
    if (takesFocus && !asleep && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, [view, asleep, takesFocus]);
