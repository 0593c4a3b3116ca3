import { log } from '@/core/log';
import { download } from '../files/download';
import type { share as phone } from './';
import { holdsLink } from './link';

const jpg = (picture: string) => {
  const bytes = Uint8Array.from(atob(picture.replace(/^data:.*?,/, '')), (letter) => letter.charCodeAt(0));
  return new File([bytes], 'mi-halbo.jpg', { type: 'image/jpeg' });
};

/** Browsers that know no other apps save the picture, and write a mail for a message that must not be lost. */
export const share: typeof phone = async ({ subject, message, picture }) => {
  const file = picture ? jpg(picture) : null;
  const needsMessage = !file || holdsLink(message);
  const text: ShareData = { title: subject, text: message };
  const wanted = [file && { ...text, files: [file] }, needsMessage && text];
  const content = wanted.find((one) => one && navigator.canShare?.(one));
  if (content) return navigator.share(content).catch(() => log('Nothing was shared'));
  if (file) download(file, file.name);
  if (needsMessage)
    location.href = `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(message)}`;
};
