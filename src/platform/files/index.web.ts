import type { Files } from './';
import { download } from './download';
import { fetchPdf } from './pdf';

export const files: Files = {
  savePdf: async (address, name) => download(new Blob([await fetchPdf(address)], { type: 'application/pdf' }), name),
  /** The browser itself offers what it has downloaded. */
  open: async () => {},
};
