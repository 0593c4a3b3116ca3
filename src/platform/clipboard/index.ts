import { setStringAsync } from 'expo-clipboard';
import { RequestError } from '@/core/answer';

/** For the press that leads to `copyText`: a browser lets no page begin a copy later. */
export const beginCopy = () => {};

/** Fails with words when the text is not on the clipboard afterwards. */
export const copyText = async (text: string): Promise<void> => {
  if (!(await setStringAsync(text).catch(() => false))) throw new RequestError('No se pudo copiar el link');
};
