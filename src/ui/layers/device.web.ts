import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

export const drawsNatively = false;

/** Escape; the browser's Back button belongs to the navigation, which asks `topBack` first. */
export const onBackKey = (back: () => boolean) => {
  const listen = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && back()) event.preventDefault();
  };
  document.addEventListener('keydown', listen, true); // text fields keep their keys from what is above them
  return () => document.removeEventListener('keydown', listen, true);
};

const keyOf: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };

// A browser presses only its own links and boxes by key. Ours listen to the same keys.
const press = (event: KeyboardEvent) => {
  const target = event.target as HTMLElement;
  if (target.tagName !== 'DIV' || event.key !== keyOf[target.getAttribute('role') ?? '']) return;
  event.preventDefault();
  if (!event.repeat) target.click();
};
document.addEventListener('keydown', press, true); // what is pressed keeps Enter from what is above it

const controlOf = ({ target }: Event) => (target as Element).closest('[tabindex], a, input, textarea');
let tapped: { control: Element | null; x: number; y: number } | undefined;

// A double tap is one tap: its second half is kept from whatever the first has brought under the finger.
const tap = (event: MouseEvent) => {
  const { detail: times, clientX: x, clientY: y } = event;
  const control = controlOf(event);
  if (times > 1 && tapped && tapped.control !== control && Math.hypot(x - tapped.x, y - tapped.y) < 10) {
    event.preventDefault();
    event.stopPropagation();
  } else tapped = { control, x, y };
};
document.addEventListener('click', tap, true);

/** What has come into view beneath a layer, where it can't have the focus yet. */
let awaiting: HTMLElement | null = null;

/** Takes what is covered out of reach, and remembers where the focus stood so that it returns there. */
export const useFocus = (view: RefObject<View | null>, inactive: boolean, takesFocus: boolean) => {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    const inside = node.contains(focused);
    if (inactive) left.current = inside ? focused : null;
    node.inert = inactive;
    if (inactive || inside) return;
    const opened = node.contains(awaiting) ? awaiting : null;
    if (opened) awaiting = null;
    const first =
      opened ??
      left.current ??
      (takesFocus ? node.querySelector<HTMLElement>('[tabindex]:not([aria-hidden=true])') : null);
    first?.focus({ preventScroll: true });
  }, [view, inactive, takesFocus]);
};

/** Leaves the focus where it is when it is inside already: on a field that has asked for it, for one. */
export const moveFocusTo = (view: View | null) => {
  const node = view as unknown as HTMLElement | null;
  awaiting = node?.closest<HTMLElement>('[inert]') ? node : null;
  if (!node?.contains(document.activeElement)) node?.focus({ preventScroll: true });
};
