import { useEffect, useRef } from 'react';
import { renderErrorCatch } from '@/core/log';
import { getDeviceID } from '@/core/requests';
import { Constant } from '@/core/settings';
import { push } from '@/platform/push';
import { RequiredAsyncData, storeDataAsync } from '@/platform/storage/asyncData';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { routeOfCampaign } from './campaigns';

// The provider reports the same push at every start, so the phone keeps its id and whether it has been acted on.
const idKey = 'pushId';
const handledKey = 'isOpenNotification';

export const markPushHandled = () => storeDataAsync(handledKey, '1');

const getDataPush = async () => {
  const opened = await push.opened();
  if (!opened) return;
  const id = String(opened.id);
  const [campaign = '', idCola, secuenciaAtencion] = opened.data ? opened.data.split('-') : [String(opened.CampaignId)];
  if ((await RequiredAsyncData(idKey)) !== id) {
    await Promise.all([storeDataAsync(idKey, id), storeDataAsync(handledKey, '0')]);
  }
  const route = routeOfCampaign(campaign);
  // Read again: where nothing can be stored, the push would open its screen at every return to the home.
  if (!route || (await RequiredAsyncData(idKey)) !== id || (await RequiredAsyncData(handledKey)) !== '0') return;
  await markPushHandled();
  if (!selectUserId(reduxState.getState())) return;
  if (route === 'Notifications') navigation.navigate(route);
  else navigation.navigate(route, { notificationType: campaign, idCola, secuenciaAtencion });
};

const logFailure = (error: unknown) => renderErrorCatch('Home', 'getActiveNotification', error);

/** A new device is reported twice at once: the second report waits for what the first one stores. */
let routing = Promise.resolve();

/** Registers the device for the user, and opens the screen of the push that opened the app. Nothing of it is shown to fail. */
export const getActiveNotification = () => {
  const settings = {
    appKey: Constant.appKeyIndigitall,
    senderId: Constant.senderIdIndigitall,
    deviceApi: Constant.deviceApiIndigitall,
  };
  const onDevice = (deviceId: string) => {
    Constant.deviceID = deviceId;
    if (!deviceId) return;
    routing = routing.then(getDataPush).catch(logFailure);
    getDeviceID({ secuencia: null, virUsu: selectUserId(reduxState.getState()), deviceId });
  };
  return push.start(settings, onDevice).catch(logFailure);
};

/** Once for each time the home is built, when it has been `ready` for a moment: at a start the navigation isn't yet. */
export function usePushRouting(ready: boolean) {
  const started = useRef(false);
  useEffect(() => {
    if (!ready || started.current) return;
    const timer = setTimeout(() => {
      started.current = true;
      getActiveNotification();
    }, 300);
    return () => clearTimeout(timer);
  }, [ready]);
}
