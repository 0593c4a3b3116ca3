import * as v from 'valibot';
import { digitalApi, headersAPI } from '@/core/http';
import { neededNumber, neededText, object, reader } from '@/core/schema';
import { Constant } from '@/core/settings';

// The network's broker talks to Garmin for the app. Its answers have no envelope, and hold secrets.

const readRequestToken = reader(
  object({
    body: object({
      request_token: v.nonNullish(v.unknown()),
      authorization_url: v.pipe(v.string(), v.regex(/^https?:\/\//i)),
    }),
  }),
);
const readAccessToken = reader(
  object({
    statusCode: v.pipe(neededNumber, v.value(200)),
    body: v.pipe(v.string(), v.parseJson(), object({ access_token: neededText, access_token_secret: neededText })),
  }),
);

const addressOf = (operation: string) => `${Constant.garminBroker.replace(/\/$/, '')}/v1/garmin/${operation}`;

export const invokeGenerateToken = async () => {
  const { data } = await digitalApi.post(addressOf('generarTokenYSolicitarPermiso'), { step: 'request_token' });
  return readRequestToken(data).body;
};

export const invokeGetAccessToken = async (body: { oauth_verifier: string; request_token: unknown }) => {
  const { data } = await digitalApi.post(addressOf('obtenerAccessToken'), body, { headers: headersAPI });
  return readAccessToken(data).body;
};
