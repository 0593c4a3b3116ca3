import type { Answer } from '@/core/answer';
import { fetchWithTimeout, HttpError, writeLimit } from '@/core/http';

const answerIn = (body: ArrayBuffer): Answer | null => {
  try {
    return JSON.parse(new TextDecoder().decode(body));
  } catch {
    return null;
  }
};

/** Asks for a PDF. Anything else, an error page too, is a failure, so that it never becomes a file. */
export const fetchPdf = async (address: string) => {
  const { status, body } = await fetchWithTimeout(address, {}, 'arrayBuffer', writeLimit);
  const bytes = new Uint8Array(body);
  const isPdf = String.fromCharCode(...bytes.subarray(0, 5)) === '%PDF-';
  if (status < 200 || status > 299 || !isPdf) throw new HttpError({ status, data: answerIn(body) });
  return bytes;
};
