import { type Answer, CancelledError, errorMessage, RequestError, somethingWrong, toAnswer } from './answer';
import { fetchWithTimeout, isForm } from './http';
import { Constant } from './settings';
import { upperCaseWord } from './texts';

// The older way to the servers, for screens that keep an answer to themselves. It never fails: whatever happened, there
// is a record with a `code`. What the backend says is handed on, whatever its status.

export const version = 'v1';
export const versionTwo = 'v2';
const HTTP_HEADERS = { Accept: 'application/json, text/plain, */*', 'Content-Type': 'application/json' };

export const getQueryURL = (version: string) => `${Constant.baseURI}/zantorix-digitales-api/${version}`;
export const getQueryURLV2 = () => Constant.baseURI;
export const getQueryURLV3 = (_version?: string) => Constant.baseNewURI;
export const getQueryURLV4 = (path: string) => `${Constant.baseNewTwoURI}${path}`;

export const getTypeAppGET = (address: string, startsQuery = false, channel: string = Constant.typeApp) =>
  `${address}${startsQuery ? '?' : '&'}canalOrigen=${channel}`;
export const getVersionDevice = (address: string) =>
  `${address}&plataforma=${upperCaseWord(Constant.platform)}&version=${Constant.appVersion}`;

/** Both write the channel into the caller's own record, which keeps it. */
export const getTypeAppPOST = <R extends object>(record: R, channel: string = Constant.typeApp) =>
  Object.assign(record, { canalOrigenDigital: channel });
export const getTypeAppPOSTV3 = <R extends object>(record: R, channel: string = Constant.typeApp) =>
  Object.assign(record, { canalOrigen: channel });

/** A form with one part for each field. A file is a Blob, or the phone's `File`, which is like one. */
export const forData = (record: Record<string, string | number | boolean | Blob>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(record))
    form.append(name, typeof value === 'object' ? value : String(value));
  return form;
};

export type Reply = Partial<Answer> & { code: number; status?: 'fail'; error?: string; cancelled?: true };
type Description = { method?: string; headers?: Record<string, string>; body?: string | FormData };

const parsed = ({ status, body }: { status: number; body: string }): Reply => {
  const reply = JSON.parse(body);
  if (reply === null || typeof reply !== 'object') throw new RequestError(somethingWrong);
  if (status >= 500 && !toAnswer(reply, status)) throw new RequestError(somethingWrong);
  return typeof reply.message === 'object' ? { ...reply, message: '' } : reply;
};

export const urlFetch = async (address: string, description: Description = {}): Promise<Reply> => {
  // Only the transport knows a form's boundary, so it writes the header.
  const headers = isForm(description.body) ? undefined : description.headers;
  try {
    return parsed(await fetchWithTimeout(address, { ...description, headers }, 'text'));
  } catch (error) {
    return {
      code: 503,
      status: 'fail',
      error: errorMessage(error),
      ...(error instanceof CancelledError && { cancelled: true }),
    };
  }
};

/** As `urlFetch`, with the headers that all requests for records share. */
export const bodyFetch = (address: string, description: Description = {}) =>
  urlFetch(address, { ...description, headers: HTTP_HEADERS });

const post = (path: string, record: object) =>
  bodyFetch(`${Constant.baseNewURI}${path}`, { method: 'POST', body: JSON.stringify(record) });

/** Tells the servers by which device the patient can be reached. */
export const getDeviceID = (device: { secuencia: null; virUsu: string; deviceId: string }) =>
  post('/perfil/ingresoDispositivosUsuario', device);
export const saveLogApp = (event: {
  canalOrigen: string;
  nombreEvento: string;
  paramertroConsulta: string;
  usuarioIngreso: string;
  request: object;
  tramaWs: object;
}) => post('/perfil/ingresoLogCanalDigital', event);
