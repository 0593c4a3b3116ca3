import { ModalActions } from '@/ui/dialogs/ModalActions';
import { unfinished, unfinishedTitle } from '../failure';

/** A failure that ends the checkout. */
export const FailureDialog = ({ message, onAccept }: { message: string; onAccept: () => void }) => (
  <ModalActions
    type="info"
    isVisible
    title={message.startsWith(unfinished) ? unfinishedTitle : null}
    message={message}
    onPressFunction={onAccept}
  />
);
