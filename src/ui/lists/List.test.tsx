import { show } from '@/ui/layers/testing';
import { Txt } from '@/ui/text/Txt';
import { List } from './List';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

test.each([
  ['says nothing while nobody knows what there is', undefined, ''],
  ['says that it is empty once that is known', [], 'No tienes citas'],
])('a list %s', async (_, items, text) => {
  const { page } = await show(
    <List items={items} keyOf={String} renderItem={String} empty={<Txt>No tienes citas</Txt>} />,
  );
  expect(page.textContent).toBe(text);
});
