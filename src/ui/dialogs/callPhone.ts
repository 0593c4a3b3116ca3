import { Constant } from '@/core/settings';
import { links } from '@/platform/links';
import { showDangerMsg } from './flash';

/** Opens the dialler with a number, or with the contact centre's. Where there is no dialler, it can be read and called by hand. */
export const callPhone = (given?: string | null) => {
  const number = given || Constant.contactCentreLine;
  return links.open(`tel:${number}`).catch(() => showDangerMsg(`Llámanos al ${number}`));
};
