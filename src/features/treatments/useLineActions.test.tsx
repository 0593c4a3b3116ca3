import { callPhone } from '@/ui/dialogs/callPhone';
import { show } from '@/ui/layers/testing';
import type { BookableLine } from './data/records';
import { useLineActions } from './useLineActions';

jest.mock('@/ui/dialogs/callPhone', () => ({ callPhone: jest.fn() }));

test('a line that is booked by phone calls its own number', async () => {
  const line = { numeroContactCenter: '042000000' } as BookableLine;
  const Line = () => {
    const { actions, status } = useLineActions(null);
    return (
      <>
        <button type="button" aria-label="Información" onClick={() => actions.offerCall(line)} />
        {status}
      </>
    );
  };
  const { page, press } = await show(<Line />);
  await press('Información');
  expect(page.textContent).toContain('llama al 042000000');
  await press('Llamar');
  expect(callPhone).toHaveBeenCalledWith('042000000');
});
