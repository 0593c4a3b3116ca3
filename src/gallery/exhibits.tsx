import { type ReactNode, useEffect, useState } from 'react';
import { HalboButton } from '@/ui/buttons/HalboButton';

/** What a state shows. As a function it draws its own name too. */
export type Show = ReactNode | ((state: string) => ReactNode);

/** By component, and by what is special about a state. */
export type Exhibits = Record<string, Record<string, Show>>;

type Shared<T> = (value: T, change: (value: T) => void) => ReactNode;

function WithState<T>({ first, show }: { first: T; show: Shared<T> }) {
  const [value, change] = useState(first);
  return show(value, change);
}
/** Keeps what an exhibit changes, as the screen around it would. */
export const withState = <T,>(first: T, show: Shared<T>) => <WithState first={first} show={show} />;

export type Cover = (open: boolean, close: () => void) => ReactNode;

function Toggle({ name, cover, closes }: { name: string; cover: Cover; closes: boolean }) {
  const [open, setOpen] = useState(false);
  useEffect(() => {
    if (!open || !closes) return;
    const timer = setTimeout(() => setOpen(false), 3000);
    return () => clearTimeout(timer);
  }, [open, closes]);
  return (
    <>
      <Opener name={name} press={() => setOpen(true)} />
      {cover(open, () => setOpen(false))}
    </>
  );
}
const Opener = ({ name, press }: { name: string; press: () => void }) => (
  <HalboButton
    buttonType="secondary"
    text={name}
    handleButtonClick={press}
    customHeight={44}
    innerStyle={{ width: 'auto', paddingHorizontal: 14 }}
  />
);

/** What lies over the whole page waits behind a button, and leaves by itself where it has none of its own. */
export const withOpenButton =
  (cover: Cover, closes = false) =>
  (state: string) => <Toggle name={state} cover={cover} closes={closes} />;

export const pressed = (press: () => void) => (state: string) => <Opener name={state} press={press} />;
