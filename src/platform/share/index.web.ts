import { log } from '@/core/log';
import { download } from '../files/download';
import type { share as phone } from './';

const jpg = (picture: string) => {
  const bytes = Uint8Array.from(atob(picture.replace(/^data:.*?,/, '')), (letter) => letter.charCodeAt(0));
  return new File([bytes], 'mi-halbo.jpg', { type: 'image/jpeg' });
};

/** Browsers that know no other apps save the picture, or write a mail. */
export const share: typeof phone = async ({ subject, message, picture }) => {
  const file = picture ? jpg(picture) : null;
  const content: ShareData = { title: subject, text: message, ...(file && { files: [file] }) };
  if (navigator.canShare?.(content)) await navigator.share(content).catch(() => log('Nothing was shared'));
  else if (file) download(file, file.name);
  else location.href = `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(message)}`;
};
