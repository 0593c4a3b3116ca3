/** For each place of the text a sign that is put there, or a pattern that the typed one fits; [pattern] can be covered. */
export type Mask = (string | RegExp | [RegExp])[];

/** Puts typed signs in their places; what fits nowhere falls away. `shown` has the cover where a sign is to be hidden. */
export const fill = (mask: Mask, typed: string, cover?: string) => {
  const waiting = [...typed];
  let [masked, raw, shown, fixed] = ['', '', '', ''];
  for (const place of mask) {
    if (typeof place === 'string') {
      fixed += place;
      continue;
    }
    const [pattern, hidden] = Array.isArray(place) ? [place[0], true] : [place, false];
    const next = waiting.findIndex((sign) => pattern.test(sign));
    if (next < 0) break;
    const sign = waiting[next]!;
    waiting.splice(0, next + 1);
    masked += fixed + sign;
    shown += fixed + (hidden && cover ? cover : sign);
    raw += sign;
    fixed = '';
  }
  return { masked, raw, shown };
};

/**
 * What a field holds once somebody has changed what it shows. Covered signs look alike, so the caret tells them apart:
 * behind it stands what was there before.
 */
export const edit = (mask: Mask, value: string, typed: string, caret: number, cover?: string) => {
  const old = fill(mask, value, cover);
  let end = Math.max(old.masked.length - (typed.length - caret), 0);
  if (typed.slice(caret) !== old.shown.slice(end)) [caret, end] = [typed.length, old.masked.length];
  let same = 0;
  while (same < Math.min(caret, end) && typed[same] === old.shown[same]) same++;
  let before = fill(mask, old.masked.slice(0, same) + typed.slice(same, caret));
  const after = old.masked.slice(end);
  // Whoever deletes a sign of the mask means the one before it.
  if (typed.length < old.shown.length && fill(mask, before.raw + after).raw === old.raw)
    before = fill(mask, before.raw.slice(0, -1));
  return { ...fill(mask, before.raw + after, cover), caret: before.masked.length };
};
