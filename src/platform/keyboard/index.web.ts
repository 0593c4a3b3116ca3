import type { keyboard as phone } from './';

const untyped = ['button', 'checkbox', 'color', 'file', 'hidden', 'image', 'radio', 'range', 'reset', 'submit'];
const typed = `textarea, [contenteditable], input${untyped.map((type) => `:not([type=${type}])`).join('')}`;
const takesText = (place: EventTarget | null) => place instanceof Element && place.matches(typed);

/** Browsers don't tell about a keyboard. On a phone there is one while a text field has the focus. */
export const keyboard: typeof phone = {
  subscribe: (report) => {
    const came = ({ target }: FocusEvent) => takesText(target) && report(true);
    const went = ({ target, relatedTarget }: FocusEvent) =>
      takesText(target) && !takesText(relatedTarget) && report(false);
    document.addEventListener('focusin', came);
    document.addEventListener('focusout', went);
    return () => {
      document.removeEventListener('focusin', came);
      document.removeEventListener('focusout', went);
    };
  },
};
