import { type RefObject, useEffect, useLayoutEffect } from 'react';
import { AccessibilityInfo, BackHandler, Keyboard, type View } from 'react-native';

/** Whether animations run beside the app's own thread. */
export const drawsNatively = true;

/** Calls `back` for the back key; true means that the key has been used. Gives the function that ends it. */
export const onBackKey = (back: () => boolean) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', back);
  return () => listener.remove();
};

/** Takes the keyboard from what is covered, and brings the screen reader to a layer that has come to the top. */
export const useFocus = (view: RefObject<View | null>, inactive: boolean, takesFocus: boolean) => {
  useLayoutEffect(() => {
    if (inactive) Keyboard.dismiss();
  }, [inactive]);
  useEffect(() => {
    if (takesFocus && !inactive && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, [view, inactive, takesFocus]);
};

/** Brings the screen reader to something that has just come into view. */
export const moveFocusTo = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
