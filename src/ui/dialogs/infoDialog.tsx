import { ModalActions } from './ModalActions';

/** A message with one button, for the `dialog` of `TaskStatus`. */
export const infoDialog = (message: string, dismiss: () => void) => (
  <ModalActions type="info" isVisible message={message} onPressFunction={dismiss} />
);
