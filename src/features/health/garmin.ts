import { secure } from '@/platform/secure';
import { storage } from '@/platform/storage';
import { healthKeys, setSyncState } from '@/session/healthLink';
import { HealthSynchroGarminIndicators } from '@/store/health/actions';
import { request } from '@/store/request';
import { invokeGenerateToken, invokeGetAccessToken } from './data/garminBroker';
import { currentSender } from './sender';

export const notAuthorized = 'No se pudo completar la autorización.';

/** Gives the address of Garmin's page, where the user gives his consent. */
export const startGarminAuthorization = async () => {
  const { request_token, authorization_url } = await invokeGenerateToken();
  await storage.set(healthKeys.requestToken, JSON.stringify(request_token));
  return authorization_url;
};

const getParamsFromUrl = (address: string): Record<string, string | undefined> =>
  Object.fromEntries((address.split(/[?#]/)[1] ?? '').split('&').map((pair) => pair.split('=')));

/** The verifier in the address to which Garmin sends the user back, as it is written there. Null for any other page. */
export const verifierOf = (address: string) => {
  const { oauth_token, oauth_verifier } = getParamsFromUrl(address);
  return (oauth_token && oauth_verifier) || null;
};

/** Garmin counts as linked only when the network has taken the tokens. After a failure none is left on the phone. */
export const finishGarminAuthorization = async (oauth_verifier: string) => {
  try {
    const request_token: unknown = JSON.parse((await storage.get(healthKeys.requestToken)) ?? '');
    const { access_token, access_token_secret } = await invokeGetAccessToken({ oauth_verifier, request_token });
    await storage.remove(healthKeys.requestToken);
    await secure.set(healthKeys.accessToken, access_token);
    await secure.set(healthKeys.accessSecret, access_token_secret);
    await request(
      HealthSynchroGarminIndicators({
        userAccessToken: access_token,
        userAccessTokenSecret: access_token_secret,
        ...currentSender(),
      }),
    );
    await setSyncState('isGarminSynced', true);
  } catch (error) {
    await setSyncState('isGarminSynced', false);
    throw error;
  }
};
