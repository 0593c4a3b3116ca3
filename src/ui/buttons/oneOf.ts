/** For buttons of which one is chosen: a screen reader says which. React Native's types don't know `aria-pressed` yet. */
export const oneOf = (chosen: boolean) =>
  ({ role: 'button', accessibilityState: { selected: chosen }, 'aria-pressed': chosen }) as const;
