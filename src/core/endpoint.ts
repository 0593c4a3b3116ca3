import { canalOrigen, HttpClient, isForm } from './http';
import { escaped, filled, type QueryParams, queryOf } from './query';
import { Constant } from './settings';

// Repositories and direct calls are tables over this kit. A row names the path, the query in the order in which the
// servers expect it (see `queryOf`), and the reader of the answer. It gives the answer, or fails with a `RequestError`.

type Options = {
  /** Where the channel stands in the query: last, unless it is first or left out. */
  channel?: 'first' | false;
  /** Adds the system and the version of the app to the query. */
  device?: boolean;
  /** Leaves null and undefined values out of the query instead of writing them empty. */
  omitMissing?: boolean;
};
type Read<A> = (body: unknown) => A;

const http = new HttpClient();

const addressOf = (path: string, line: string, params: object, { channel, device, omitMissing }: Options) => {
  const channelParam = `canalOrigen=${canalOrigen}`;
  const query = [
    channel === 'first' && channelParam,
    queryOf(line, params, omitMissing),
    device && `plataforma=${Constant.platform.toUpperCase()}&version=${Constant.appVersion}`,
    channel === undefined && channelParam,
  ]
    .filter(Boolean)
    .join('&');
  return `${filled(path, params, escaped)}${query && `?${query}`}`;
};

export const get =
  <Path extends string, Line extends string, A>(path: Path, line: Line, read: Read<A>, options: Options = {}) =>
  async (params: QueryParams<Line, Path> = {}) =>
    read(await http.get2(addressOf(path, line, params, options)));

/** The gateway puts the channel last by itself. */
export const del =
  <Path extends string, Line extends string, A>(path: Path, line: Line, read: Read<A>) =>
  async (params: QueryParams<Line, Path>) =>
    read(await http.delete(addressOf(path, line, params, { channel: false })));

const write =
  (method: 'post' | 'put' | 'ask') =>
  <Path extends string, Line extends string, A, Body = unknown>(
    path: Path,
    line: Line,
    read: Read<A>,
    { toDto, ...options }: Options & { toDto?: (body: Body) => unknown } = {},
  ) =>
  async (body: Body, params: QueryParams<Line, Path> = {}) => {
    const address = addressOf(path, line, params, options);
    const dto = toDto ? toDto(body) : body;
    return read(await (isForm(dto) ? http.post2(address, dto) : http[method](address, dto)));
  };
export const post = write('post');
/** A POST that changes nothing. */
export const ask = write('ask');
export const put = write('put');
