import type { keyboard as phone } from './';

const untyped = ['button', 'checkbox', 'color', 'file', 'hidden', 'image', 'radio', 'range', 'reset', 'submit'];
const typed = `textarea, [contenteditable], input${untyped.map((type) => `:not([type=${type}])`).join('')}`;
const takesText = (place: EventTarget | null) => place instanceof Element && place.matches(typed);

/** Browsers don't tell about a keyboard. On a phone there is one while a text field has the focus. */
export const keyboard: typeof phone = {
  inOwnField: () => takesText(document.activeElement),
  subscribe: (report) => {
    let pressing = false;
    const update = () => !pressing && report(takesText(document.activeElement));
    const listeners = Object.entries({
      focusin: update,
      focusout: () => setTimeout(update),
      // The focus moves as a press begins. Were the page laid out anew then, the press would end beside its button.
      mousedown: () => {
        pressing = true;
      },
      mouseup: () => {
        pressing = false;
        setTimeout(update);
      },
    });
    for (const [event, listener] of listeners) document.addEventListener(event, listener, true);
    return () => {
      for (const [event, listener] of listeners) document.removeEventListener(event, listener, true);
    };
  },
};
