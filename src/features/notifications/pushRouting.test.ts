import { getDeviceID } from '@/core/requests';
import { Constant } from '@/core/settings';
import type { OpenedPush } from '@/platform/push';
import { storage } from '@/platform/storage';
import { navigation } from '@/session/navigation';
import { getActiveNotification } from './pushRouting';

jest.mock('@/core/requests');
jest.mock('@/session/navigation', () => ({ navigation: { navigate: jest.fn() } }));
jest.mock('@/store/access', () => ({ reduxState: { getState: () => ({ signIn: { numeroIdentificacion: '09' } }) } }));

const start = async (opened: OpenedPush, deviceId = 'device-1') => {
  globalThis.halboPhone = { push: { deviceId, newUser: true, opened } };
  await getActiveNotification();
  await new Promise((done) => setTimeout(done));
  return jest.mocked(navigation.navigate).mock.calls;
};

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  Constant.isProductionIndigitall = true;
  await storage.remove('pushId');
});

const message = (notificationType: string, idCola?: string, secuenciaAtencion?: string) => [
  ['MessageInApp', { notificationType, idCola, secuenciaAtencion }],
];

test.each([
  [true, { data: '1000024983-1-2' }, [['Notifications']]],
  [true, { data: '731757-55-900' }, message('731757', '55', '900')],
  [true, { CampaignId: 732187 }, message('732187')],
  [true, { data: '1025985' }, []],
  [false, { data: '1025985' }, message('1025985')],
  [false, { data: '1025806' }, [['Notifications']]],
  [false, { data: '731757' }, []],
])('production %s: %j opens its screen once', async (production, push, opened) => {
  Constant.isProductionIndigitall = production;
  await start({ id: 1, ...push });
  expect(await start({ id: 1, ...push })).toEqual(opened);
});

test('another push of the same campaign opens it again', async () => {
  await start({ id: 1, data: '731689' });
  expect(await start({ id: 2, data: '731689' })).toHaveLength(2);
});

test('a push that cannot be noted opens nothing, rather than at every return to the home', async () => {
  jest.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  expect(await start({ id: 1, data: '731689' })).toEqual([]);
});

test('without a device there is no routing and no registration', async () => {
  expect(await start({ id: 1, data: '731689' }, '')).toEqual([]);
  expect(getDeviceID).not.toHaveBeenCalled();
});
