/*
 * Runs `guard` against a made-up phone, without React or a sensor. `phone` hands out the queued
 * answers one prompt at a time, collects in `seen` what `guard` reports, and keeps the app's state
 * and the lock in `now`. `launch` and `become` make the same calls as the Lock component.
 */
import { BiometricType } from '@/core/settings';
import type { AppState } from '@/platform/appState';
import type { BiometricError } from '@/platform/biometrics';
import { guard } from './guard';

type Answer = BiometricError | 'success';

const phone = ({
  locked = true,
  error = null as BiometricError | null,
  answers = [] as (Answer | Promise<Answer>)[],
}) => {
  const seen = {
    covered: undefined as boolean | undefined,
    prompts: 0,
    notices: [] as string[],
    available: [] as boolean[],
  };
  const now = { state: 'active' as AppState, locked };
  const check = guard({
    biometrics: {
      query: async () => ({ kind: BiometricType.FaceID, error }),
      prompt: async () => {
        seen.prompts += 1;
        // An empty queue answers 'other', which brings neither a notice nor another prompt, so a
        // check always comes to an end.
        return answers.shift() ?? 'other';
      },
    },
    state: () => now.state,
    locked: () => now.locked,
    unlockForGood: async () => {
      now.locked = false;
    },
    cover: (shown) => {
      seen.covered = shown;
    },
    notify: ({ title }) => seen.notices.push(title),
    available: (yes) => seen.available.push(yes),
    left: () => undefined,
  });
  const become = (state: AppState) => {
    const before = now.state;
    // Set before the check starts, because `guard` reads the state again after the prompt.
    now.state = state;
    return check(state, before);
  };
  return { seen, now, become, launch: () => check('active', 'active') };
};

test('with the lock off no cover ever shows, and the sensor is looked up each time', async () => {
  const { seen, launch, become } = phone({ locked: false });
  await launch();
  await become('background');
  await become('active');
  expect(seen).toEqual({ covered: false, prompts: 0, notices: [], available: [true, true, true] });
});

// Columns: answers in order, whether the cover stays, prompts shown, notice titles. Two cancels
// and a success make three prompts. A 'fallback' ends after one, because `launch` comes from
// 'active' and not from 'background'.
test.each<[string, Answer[], boolean, number, string[]]>([
  ['a recognised user gets in', ['success'], false, 1, []],
  ['a cancelled check asks again', ['cancel', 'cancel', 'success'], false, 3, []],
  ['a tap beside the dialog leaves the cover', ['fallback'], true, 1, []],
  ['an unknown failure leaves the cover', ['other'], true, 1, []],
  ['a sensor locked for a while says so', ['locked'], true, 1, ['Biometría bloqueada temporalmente']],
  ['a sensor locked for good says so', ['lockedOut'], true, 1, ['Demasiados intentos fallidos']],
])('%s', async (_, answers, covered, prompts, notices) => {
  const { seen, launch } = phone({ answers });
  await launch();
  expect(seen).toMatchObject({ covered, prompts, notices });
});

test('the cover is up before the sensor has answered, and stays when it never does', async () => {
  const { seen, launch } = phone({ error: 'other' });
  const looking = launch();
  // No await yet: the cover is raised before the first query is awaited.
  expect(seen.covered).toBe(true);
  await looking;
  expect(seen).toMatchObject({ covered: true, prompts: 0 });
});

test('a phone with nothing enrolled any more forgets the lock', async () => {
  const { seen, now, launch } = phone({ error: 'notEnrolled' });
  await launch();
  expect(seen).toMatchObject({ covered: false, available: [false] });
  expect(now.locked).toBe(false);
});

test("the system's own dialog is no return: one check is enough", async () => {
  let answer = (_: Answer) => {};
  const { seen, launch, become } = phone({ answers: [new Promise<Answer>((resolve) => (answer = resolve))] });
  const looking = launch();
  // Arrives while the check is running, so it counts as the system's dialog and changes no cover.
  await become('inactive');
  answer('success');
  await looking;
  // The dialog was noted and the cover is down, so this return asks nothing and `prompts` stays at
  // 1.
  await become('active');
  expect(seen).toMatchObject({ covered: false, prompts: 1 });
  await become('background');
  expect(seen.covered).toBe(true);
});

// In doubt the prompt is still shown, and only its success uncovers. The lock itself stays set in
// all three cases.
test.each<[BiometricError, Answer, boolean]>([
  ['uncertain', 'notAvailable', true],
  ['notAvailable', 'other', true],
  ['uncertain', 'success', false],
])('a sensor that is %s opens nothing without a check: %s', async (error, answer, covered) => {
  const { seen, now, launch } = phone({ error, answers: [answer] });
  await launch();
  expect(seen).toMatchObject({ covered, prompts: 1 });
  expect(now.locked).toBe(true);
});
