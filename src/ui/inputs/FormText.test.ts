import { only } from './FormText';

const take = only(/\d/g, 10);

test.each([
  ['signs that fit', '09a-12', '', '0912'],
  ['a number with too many digits', '0900000001 23', '', '0900000001'],
  ['a key pressed within a full field', '90900000001', '0900000001', '0900000001'],
  ['a long text of before that gets shorter', '12345678901', '123456789012', '12345678901'],
])('takes %s', (_, typed, before, taken) => {
  expect(take(typed, before)).toBe(taken);
});
