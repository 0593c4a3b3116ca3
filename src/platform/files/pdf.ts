import { type Answer, noConnection, RequestError } from '@/core/answer';
import { fetchWithTimeout, HttpError, writeLimit } from '@/core/http';

const answerIn = (body: ArrayBuffer): Answer | null => {
  try {
    return JSON.parse(new TextDecoder().decode(body));
  } catch {
    return null;
  }
};

/**
 * A whole PDF has its end mark within its last kilobyte, padding aside. The mark also closes each earlier revision, where
 * an object follows it, and the opening of a linearized file, where it points at 0.
 */
const isWhole = (bytes: Uint8Array) => {
  let end = bytes.length;
  while (bytes[end - 1] === 0) end--;
  const parts = String.fromCharCode(...bytes.subarray(Math.max(0, end - 1024), end)).split('%%EOF');
  const [after = '', before] = parts.reverse();
  return before !== undefined && !/startxref\s+0\s+$/.test(before) && !/\d \d+ obj/.test(after);
};

/** Asks for a PDF. Anything else, an error page too, is a failure, so that it never becomes a file. */
export const fetchPdf = async (address: string) => {
  const { status, body } = await fetchWithTimeout(address, {}, 'arrayBuffer', writeLimit);
  const bytes = new Uint8Array(body);
  const isPdf = String.fromCharCode(...bytes.subarray(0, 5)) === '%PDF-';
  if (status < 200 || status > 299 || !isPdf) throw new HttpError({ status, data: answerIn(body) });
  // On Android a body whose connection breaks arrives as if it were complete.
  if (!isWhole(bytes)) throw new RequestError(noConnection);
  return bytes;
};
