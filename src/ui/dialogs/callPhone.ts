import { links } from '@/platform/links';
import { showDangerMsg } from './flash';

/** Opens the dialler with a number; where there is none, the number can be read and called by hand. */
export const callPhone = (number: string | null | undefined) =>
  links.open(`tel:${number}`).catch(() => showDangerMsg(`Llámanos al ${number}`));
