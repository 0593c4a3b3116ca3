import { act, type ReactNode } from 'react';
import { Layers } from './Layer';

const { createRoot } = require('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let close = async () => {};
afterEach(() => close());

/** Draws a part of the app inside the layers, until the test ends. */
export const show = async (app: ReactNode) => {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  close = () => act(async () => root.unmount());
  await act(async () => root.render(<Layers>{app}</Layers>));
  const buttons = () => [...page.querySelectorAll<HTMLElement>('[role=button], button')];
  const press = (name: string) =>
    act(async () => {
      const button = buttons().find((one) => one.textContent === name)!;
      button.focus();
      button.click();
    });
  return { page, buttons, press };
};
