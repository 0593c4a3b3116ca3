import { createHash } from 'sha1-uint8array';

/** In script, because a browser keeps its own digests from pages that come over plain http. */
export const sha1 = (text: string) => createHash().update(text, 'utf8').digest('hex');

export const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
