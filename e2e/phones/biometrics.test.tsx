import { authenticateAsync, cancelAuthenticate } from 'expo-local-authentication';
import { AppState, Platform } from 'react-native';
import { biometrics } from '@/platform/biometrics';

jest.mock('expo-local-authentication', () => ({
  SecurityLevel: {},
  authenticateAsync: jest.fn(),
  cancelAuthenticate: jest.fn(),
}));

const listeners: Record<string, (state?: string) => void> = {};
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((event, report) => {
    listeners[event] = report as never;
    return { remove: () => delete listeners[event] } as never;
  });
});
afterEach(() => jest.useRealTimers());

/** The phone answers the first prompt only when it is cancelled, and the next at once. */
const ask = () => {
  let answer = (_: object) => {};
  jest.mocked(authenticateAsync).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  jest.mocked(authenticateAsync).mockResolvedValue({ success: true });
  jest.mocked(cancelAuthenticate).mockImplementation(async () => answer({ success: false, error: 'user_cancel' }));
  return { outcome: biometrics.prompt({ title: 'Hola' }), answer: (given: object) => answer(given) };
};

const comesBack = () => {
  listeners.change!('active');
  listeners.focus!();
};

if (Platform.OS === 'android') {
  test('a prompt that Android has dropped is asked for anew when the app is back', async () => {
    const { outcome } = ask();
    comesBack();
    await jest.advanceTimersByTimeAsync(1000);
    await expect(outcome).resolves.toBe('success');
    expect(authenticateAsync).toHaveBeenCalledTimes(2);
    expect(listeners).toEqual({});
  });

  test('one that shows is left alone', async () => {
    const { outcome, answer } = ask();
    listeners.focus!(); // the app was never away, and the phone is slow
    await jest.advanceTimersByTimeAsync(5000);
    comesBack();
    listeners.blur!();
    await jest.advanceTimersByTimeAsync(60_000);
    answer({ success: false, error: 'lockout' });
    await expect(outcome).resolves.toBe('locked');
    await jest.advanceTimersByTimeAsync(60_000);
    expect(cancelAuthenticate).not.toHaveBeenCalled();
  });

  test.each([
    ['lets him in who comes back with it', 100, 1],
    ['is asked for anew where he has left meanwhile', 60_000, 2],
  ])("a right answer on a screen of Android's own %s", async (_, away, prompts) => {
    AppState.currentState = 'background';
    const { outcome, answer } = ask();
    answer({ success: true }); // it comes before the app is back
    await jest.advanceTimersByTimeAsync(away);
    AppState.currentState = 'active';
    listeners.change?.('active');
    await expect(outcome).resolves.toBe('success');
    expect(authenticateAsync).toHaveBeenCalledTimes(prompts);
  });
} else {
  test('an iPhone always answers, and knows no such events', async () => {
    const { outcome, answer } = ask();
    expect(listeners).toEqual({});
    answer({ success: true });
    await expect(outcome).resolves.toBe('success');
  });
}

test.each([
  ['only the sensor', false, 'other'],
  ["the phone's own code too", true, 'success'],
])('a check may ask for %s', async (_, deviceCode, outcome) => {
  const withCode = { success: true } as const;
  const withFinger = { success: false, error: 'unable_to_process' } as const; // it is not recognised
  jest
    .mocked(authenticateAsync)
    .mockImplementation(async (asked) => (asked?.disableDeviceFallback ? withFinger : withCode));
  await expect(biometrics.prompt({ title: 'Hola', deviceCode })).resolves.toBe(outcome);
});
