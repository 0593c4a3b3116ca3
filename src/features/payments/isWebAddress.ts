/** Addresses come from the servers, and a "javascript:" one would run inside the app's own page. */
export const isWebAddress = (address: string | null | undefined): address is string =>
  /^https?:\/\//i.test(address ?? '');
