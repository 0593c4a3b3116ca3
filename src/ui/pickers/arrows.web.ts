import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

/** Begins at the choice that can be tabbed to; from there the arrow keys lead to its neighbours. */
export const useArrows = (list: RefObject<View | null>, columns: number, { autoFocus = true } = {}) =>
  useLayoutEffect(() => {
    const node = list.current as unknown as HTMLElement;
    const steps: Record<string, number> = { ArrowUp: -columns, ArrowDown: columns, ArrowLeft: -1, ArrowRight: 1 };
    const listen = (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      const choices = [...node.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')];
      choices[choices.indexOf(document.activeElement as HTMLElement) + step]?.focus();
    };
    if (autoFocus) node.querySelector<HTMLElement>('[role=radio][tabindex="0"]')?.focus();
    node.addEventListener('keydown', listen);
    return () => node.removeEventListener('keydown', listen);
  }, [list, columns, autoFocus]);

/** The tab key stops once in a list, where the arrow keys take over. */
export const tabStop = (isStart: boolean): 0 | -1 | undefined => (isStart ? 0 : -1);
