import { act, Component, type ReactNode, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { Layer, topBack } from './Layer';
import { show } from './testing';

const Button = ({ name, press }: { name: string; press?: () => void }) => (
  <Pressable role="button" onPress={press}>
    <Text>{name}</Text>
  </Pressable>
);
function Locked() {
  const [locked, setLocked] = useState(true);
  return (
    <>
      <Button name="screen" />
      {locked && (
        <Layer level="lock">
          <Button name="lock" press={() => setLocked(false)} />
        </Layer>
      )}
      <Layer level="banner" blocks={false}>
        <Button name="banner" />
      </Layer>
      <Layer level="dialog">
        <Button name="dialog" />
      </Layer>
    </>
  );
}

test('layers keep their order whatever opens first, and only the topmost blocking one is within reach', async () => {
  const { page, buttons, press } = await show(<Locked />);
  const within = () => buttons().flatMap((one) => (one.closest('[aria-hidden=true]') ? [] : one.textContent));
  expect(page.textContent).toBe('screendialogbannerlock');
  expect(within()).toEqual(['lock']);
  await press('lock');
  expect(within()).toEqual(['dialog', 'banner']);
});

function Nested() {
  const [depth, setDepth] = useState(0);
  const dialog = (number: number) =>
    depth >= number && (
      <Layer level="dialog" onBack={() => setDepth(number - 1)}>
        <Button name={`dialog ${number}`} press={() => setDepth(number + 1)} />
      </Layer>
    );
  return (
    <>
      <Button name="screen" press={() => setDepth(1)} />
      {dialog(2)}
      {dialog(1)}
    </>
  );
}

test('the back key reaches the newest dialog, and the focus returns to what opened it', async () => {
  const focused = () => document.activeElement?.textContent;
  const back = async () => {
    let taken = false;
    await act(async () => {
      taken = topBack();
    });
    return taken;
  };
  const { press } = await show(<Nested />);
  expect(await back()).toBe(false);
  await press('screen');
  expect(focused()).toBe('dialog 1');
  await press('dialog 1');
  expect(focused()).toBe('dialog 2');
  expect(await back()).toBe(true);
  expect(focused()).toBe('dialog 1');
  await act(async () => {
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  });
  expect(focused()).toBe('screen');
  expect(await back()).toBe(false);
});

test.each([
  ['link', 'Enter'],
  ['checkbox', ' '],
  ['radio', ' '],
  ['tab', ' '],
] as const)('a %s can be pressed without a finger, once with each key press', async (role, key) => {
  const press = jest.fn();
  const { page } = await show(<Pressable role={role} onPress={press} />);
  const target = page.querySelector<HTMLElement>(`[role=${role}]`)!;
  const send = (type: string) => target.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }));
  await act(async () => {
    send('keydown');
    send('keyup');
  });
  expect(press).toHaveBeenCalledTimes(1);
});

test('a double tap presses what the first tap has met, and nothing that has come in its place', async () => {
  const { page, buttons } = await show(<Nested />);
  const tap = (detail: number) =>
    act(async () => {
      buttons()
        .at(-1)!
        .dispatchEvent(new MouseEvent('click', { detail, bubbles: true }));
    });
  await tap(1);
  await tap(2);
  expect(page.textContent).toBe('screendialog 1');
  await tap(1);
  expect(page.textContent).toBe('screendialog 1dialog 2');
});

class Screen extends Component<{ children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override render = () => (this.state.failed ? <Text>try again</Text> : this.props.children);
}
const Broken = () => {
  throw new Error('no such field');
};

test('a dialog that fails takes its own screen down, not the app', async () => {
  const silent = jest.spyOn(console, 'error').mockImplementation();
  const { page } = await show(
    <>
      <Text>app, </Text>
      <Screen>
        <Layer level="dialog">
          <Broken />
        </Layer>
      </Screen>
    </>,
  );
  expect(page.textContent).toBe('app, try again');
  silent.mockRestore();
});
