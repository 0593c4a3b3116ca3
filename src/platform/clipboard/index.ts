import { setStringAsync } from 'expo-clipboard';
import { RequestError } from '@/core/answer';

/** Call it in the press handler that leads to `copyText`: browsers refuse a copy that begins later. */
export const beginCopy = () => {};

/** Fails with words when the text is not on the clipboard afterwards. */
export const copyText = async (text: string): Promise<void> => {
  if (!(await setStringAsync(text).catch(() => false))) throw new RequestError('No se pudo copiar el link');
};
