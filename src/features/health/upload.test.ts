import { googleFit } from '@/platform/health/googleFit';
import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { getSyncState, healthKeys, setSyncState, unlinkHealthSources } from '@/session/healthLink';
import { openStore } from '@/store/access';
import { showDangerMsg } from '@/ui/dialogs/flash';
import type { LastIndicators } from './data/records';
import { finishGarminAuthorization, verifierOf } from './garmin';
import { deauthorizeGoogleFit } from './googleFitAccess';
import { uploadHealthData } from './upload';

let mockUser = 0;
jest.mock('@/ui/dialogs/flash', () => ({ showDangerMsg: jest.fn() }));
jest.mock('@/store/account/selectors', () => ({ selectUserId: () => String(mockUser) }));
jest.mock('./data/garminBroker', () => ({
  invokeGetAccessToken: async () => ({ access_token: 'token', access_token_secret: 'secret' }),
}));

const ok = <T>(data: T) => ({ code: 200, success: true, message: 'OK', data });
const refusal = { code: 200, success: false, message: 'No', data: null };
const upload = jest.fn();
const link = jest.fn();
const readSleep = jest.spyOn(googleFit, 'sleep');
let lastSync: LastIndicators;
const askLastSync = jest.fn(async () => ok(lastSync));

const onJanuary = (day: number) => jest.useFakeTimers({ now: new Date(2024, 0, day, 10), advanceTimers: true });

beforeEach(async () => {
  mockUser++;
  onJanuary(10);
  lastSync = { aplicaSync: 'S', fechaUltimaSync: '09/01/2024 08:00:00', indicadores: [] };
  upload.mockResolvedValue(ok(null));
  openStore({
    healthSynchronizationInService: {
      invokeSynchroLastIndicators: askLastSync,
      invokeSynchroIndicators: upload,
      invokeSynchroIndicatorsGarmin: link,
    },
  } as never);
  await unlinkHealthSources();
  await setSyncState('isActivitySynced', true);
});
afterEach(() => jest.useRealTimers());

test('once a day, however often the home is shown and whatever day the server believes', async () => {
  await Promise.all([uploadHealthData(), uploadHealthData()]);
  await uploadHealthData();
  expect(upload).toHaveBeenCalledTimes(1);
  onJanuary(11);
  await uploadHealthData();
  expect(upload).toHaveBeenCalledTimes(2);
});

test('a refused upload is made up for, and then not repeated', async () => {
  upload.mockResolvedValueOnce(refusal);
  for (let visit = 0; visit < 3; visit++) await uploadHealthData();
  expect(upload).toHaveBeenCalledTimes(2);
  expect(await storage.get(healthKeys.progress)).toBe('false');
});

test.each([
  [{ fechaUltimaSync: '10/01/2024 07:00:00' }, 'false', 0],
  [{ fechaUltimaSync: '10/01/2024 07:00:00' }, 'true', 1],
  [{ aplicaSync: 'N' }, 'true', 0],
])('with %o and a run cut off: %s, there are %i uploads', async (change, cutOff, uploads) => {
  Object.assign(lastSync, change);
  await storage.set(healthKeys.progress, cutOff);
  await uploadHealthData();
  expect(upload).toHaveBeenCalledTimes(uploads);
});

test.each([
  [[{ id: 16, fechaInicioSync: '28/12/2023 18:30:00' }], new Date(2023, 11, 28)],
  [[{ id: 16, fechaInicioSync: '' }], new Date(2023, 11, 9)],
  [[{ id: 3, fechaInicioSync: '28/12/2023 18:30:00' }], new Date(2023, 11, 9)],
])('with %j the read starts at %p', async (indicadores, start) => {
  lastSync.indicadores = indicadores;
  await uploadHealthData();
  expect(readSleep.mock.lastCall?.[0].start).toEqual(start);
});

test.each([
  ['another user has signed in', () => mockUser++],
  ['the source was unlinked', unlinkHealthSources],
])('nothing is uploaded when %s during the read', async (_, change) => {
  readSleep.mockImplementationOnce(async () => {
    await change();
    return [];
  });
  await uploadHealthData();
  expect(upload).not.toHaveBeenCalled();
});

test('nothing is read after an unlink, though the phone would still allow it', async () => {
  await deauthorizeGoogleFit();
  await uploadHealthData();
  expect(readSleep).not.toHaveBeenCalled();
});

test('nothing is read after an unlink that comes while the server is still being asked', async () => {
  askLastSync.mockImplementationOnce(() => deauthorizeGoogleFit().then(() => ok(lastSync)));
  await uploadHealthData();
  expect(askLastSync).toHaveBeenCalled();
  expect(readSleep).not.toHaveBeenCalled();
});

test('access that was taken back on the phone ends the link, and the user is told', async () => {
  jest.spyOn(googleFit, 'isAuthorized').mockResolvedValueOnce(false);
  await uploadHealthData();
  expect((await getSyncState()).isActivitySynced).toBe(false);
  expect(showDangerMsg).toHaveBeenCalledWith('Sincronización con Google Fit desactivada');
  expect(upload).not.toHaveBeenCalled();
});

describe('Garmin', () => {
  const secrets = () => Promise.all([secure.get(healthKeys.accessToken), secure.get(healthKeys.accessSecret)]);
  const finish = async (answer: object) => {
    link.mockResolvedValue(answer);
    await storage.set(healthKeys.requestToken, '{"key":"a"}');
    await finishGarminAuthorization('verifier');
  };

  test.each([
    ['takes its place', () => setSyncState('isActivitySynced', true)],
    ['is unlinked at a logout', unlinkHealthSources],
  ])('displaces Google Fit, and loses its tokens when a source %s', async (_, end) => {
    await finish(ok(null));
    expect(await getSyncState()).toEqual({ isActivitySynced: false, isGarminSynced: true });
    expect(await secrets()).toEqual(['token', 'secret']);
    await end();
    expect(await secrets()).toEqual([null, null]);
  });

  test('is not linked when the network refuses', async () => {
    await expect(finish(refusal)).rejects.toThrow('No');
    expect((await getSyncState()).isGarminSynced).toBe(false);
    expect(await secrets()).toEqual([null, null]);
  });

  test.each([
    ['https://a.test/?oauth_token=t&oauth_verifier=a%2Bb#top', 'a%2Bb'],
    ['https://a.test/?oauth_token=t', null],
    ['https://a.test/?oauth_token=&oauth_verifier=v', null],
    ['https://a.test/oauth_token/oauth_verifier', null],
  ])('%s returns the verifier %p', (address, verifier) => {
    expect(verifierOf(address)).toBe(verifier);
  });
});
