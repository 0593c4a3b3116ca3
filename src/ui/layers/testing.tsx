import { act, type ReactNode } from 'react';
import { Layers } from './Layer';

const { createRoot } = require('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let close = async () => {};
afterEach(() => close());

export const until = async (reached: () => unknown) => {
  for (let times = 0; times < 300 && !reached(); times++)
    await act(() => new Promise((passed) => setTimeout(passed, 10)));
  expect(reached()).toBeTruthy();
};

/** Draws a part of the app inside the layers, until the test ends. */
export const show = async (app: ReactNode) => {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  close = () => act(async () => root.unmount());
  await act(async () => root.render(<Layers>{app}</Layers>));
  const buttons = () => [...page.querySelectorAll<HTMLElement>('[role=button], [role=radio], button')];
  const named = (name: string) => {
    const words = (one: HTMLElement) => one.getAttribute('aria-label') ?? one.textContent ?? '';
    return buttons().find((one) => words(one) === name) ?? buttons().findLast((one) => words(one).startsWith(name));
  };
  /** Presses one after the other, each as soon as it is there. The beginning of a name will do. */
  const press = async (...names: string[]) => {
    for (const name of names) {
      await until(() => named(name));
      await act(async () => {
        named(name)!.focus();
        named(name)!.click();
      });
    }
  };
  return { page, buttons, press };
};
