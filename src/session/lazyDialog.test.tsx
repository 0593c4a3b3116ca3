import { noConnection } from '@/core/answer';
import { FlashMessages } from '@/ui/dialogs/flash';
import { show } from '@/ui/layers/testing';
import { lazyDialog } from './lazyDialog';

test('a dialog whose code is lost says so and closes, so that it can be opened again', async () => {
  const Dialog = lazyDialog<{ onClose: () => void }>(() => Promise.reject(new Error('lost')));
  const close = jest.fn();
  const { page } = await show(
    <>
      <FlashMessages />
      <Dialog onClose={close} />
    </>,
  );
  expect(page.textContent).toBe(noConnection);
  expect(close).toHaveBeenCalledTimes(1);
});
