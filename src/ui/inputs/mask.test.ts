import { edit, fill, type Mask } from './mask';

const group = (digit: RegExp | [RegExp]): Mask => [digit, digit, digit, digit];
const card: Mask = [...group([/\d/]), '-', ...group([/\d/]), '-', ...group([/\d/]), '-', ...group(/\d/)];
const number = '4111-2222-3333-4567';

test('a card number is grouped, and shows its last four digits only', () => {
  expect(fill(card, '4111222233334567', 'X')).toEqual({
    masked: number,
    raw: '4111222233334567',
    shown: 'XXXX-XXXX-XXXX-4567',
  });
});

// "|" stands for the caret after the change.
test.each([
  ['typed at the end', '4111', 'XXXX5|', '4111-5'],
  ['typed where it does not fit', '4111', 'XXXXa|', '4111'],
  ['typed among covered digits', '4111-22', 'XX9|XX-XX', '4191-122'],
  ['deleted at the end', '4111-2', 'XXXX-|', '4111'],
  ['deleted among covered digits', '1234-56', 'XX|X-XX', '1245-6'],
  ['a dash deleted', '4111-2222', 'XXXX|XXXX', '4112-222'],
  ['a stretch replaced', '1234-5678', 'X9|XX-XXXX', '1934-5678'],
  ['pasted over everything', number, '5500 0000 0000 0004|', '5500-0000-0000-0004'],
  ['emptied', number, '|', ''],
])('%s', (_, value, change, masked) => {
  expect(edit(card, value, change.replace('|', ''), change.indexOf('|'), 'X').masked).toBe(masked);
});
