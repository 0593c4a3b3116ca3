import { today } from '@/core/dates';
import { show } from '@/ui/layers/testing';
import { WeekStrip } from './WeekStrip';

test('the strip opens on the week of the chosen day', async () => {
  const day = today().add(9, 'day');
  const { buttons } = await show(<WeekStrip today={today()} day={day} onChoose={jest.fn()} />);
  const chosen = buttons().find((one) => one.getAttribute('aria-label') === day.format('dddd D [de] MMMM'));
  expect(chosen?.textContent?.trim().toLowerCase()).toBe(day.format('ddD'));
});
