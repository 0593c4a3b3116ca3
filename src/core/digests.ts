import { sha1 as digest } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** In script, because a browser keeps its own digests from pages that come over plain http. */
export const sha1 = (text: string) => bytesToHex(digest(utf8ToBytes(text)));

export const base64 = (text: string) => btoa(String.fromCharCode(...utf8ToBytes(text)));
