import type { formPart as phone } from './';

export const formPart: typeof phone = async ({ uri, name, type }) =>
  new File([await (await fetch(uri)).blob()], name, { type });
