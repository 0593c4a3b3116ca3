import { createHash } from 'sha1-uint8array';

/** In script, because a browser keeps its own digests from pages that come over plain http. */
export const sha1 = (text: string) => createHash().update(text, 'utf8').digest('hex');

const bytes = (text: string) =>
  encodeURIComponent(text).replace(/%(..)/g, (_, hex) => String.fromCharCode(Number.parseInt(hex, 16)));

export const base64 = (text: string) => btoa(bytes(text));
