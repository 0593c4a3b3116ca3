import { createHash } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono, type MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import * as v from 'valibot';
import { base, envelope } from './api';

export type Env = { Bindings: HttpBindings; Variables: { body: unknown } };

const Rules = v.array(
  v.strictObject({
    method: v.optional(v.pipe(v.string(), v.toUpperCase())),
    path: v.string(),
    times: v.optional(v.number(), 1),
    delayMs: v.optional(v.number(), 0),
    /** The answer waits until its path is released. */
    held: v.optional(v.boolean(), false),
    status: v.optional(v.number()),
    body: v.optional(v.unknown()),
    drop: v.optional(v.boolean(), false),
    /** The connection ends without a word, upon which browsers send the request a second time by themselves. */
    hangUp: v.optional(v.boolean(), false),
    /** The request is carried out first; only its answer is then delayed, replaced or dropped. */
    carriedOut: v.optional(v.boolean(), false),
  }),
);

/** The beginning of a whole path, or of one within the network's interface. */
const begins = (path: string, wanted: string) =>
  path.startsWith(wanted) || path.startsWith(base + wanted.replace(/^\//, ''));

/** A form's files can't be written as JSON: a journey knows them by name, type, size and digest. */
const described = async (value: unknown): Promise<unknown> => {
  if (value instanceof File) {
    const sha256 = createHash('sha256')
      .update(new Uint8Array(await value.arrayBuffer()))
      .digest('hex');
    return { name: value.name, type: value.type, size: value.size, sha256 };
  }
  if (Array.isArray(value)) return Promise.all(value.map(described));
  const { file } = Object(value);
  return file ? { ...(value as object), file: await described([file].flat()) } : value;
};

/** Rules can replace the app's script, and the requests hold passwords: no foreign page or computer may reach either. */
export const ownPagesOnly: MiddlewareHandler<Env> = async (context, next) => {
  const { hostname, origin } = new URL(context.req.url);
  const ownHost = ['localhost', '127.0.0.1', '[::1]'].includes(hostname);
  const ownComputer = /^(::1$|(::ffff:)?127\.)/.test(context.env.incoming.socket.remoteAddress ?? '');
  const ownPage = (context.req.header('Origin') ?? origin) === origin;
  return ownHost && ownComputer && ownPage ? next() : context.text('Forbidden', 403);
};

const cardFields = ['number', 'cvv', 'codigoSeguridad', 'valorOTP'];
const stars = (value: unknown) => '*'.repeat(String(value).length);

/** Not even the record of requests keeps a card's number or codes; only how long they were. */
const withoutCardData = (body: unknown): unknown => {
  if (typeof body === 'string')
    return body.replace(/\b(number|cvv)=([^&]*)/g, (_, name, value) => `${name}=${stars(value)}`);
  if (!body || typeof body !== 'object' || Array.isArray(body)) return body;
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => [
      name,
      cardFields.includes(name) ? stars(value) : withoutCardData(value),
    ]),
  );
};

/** Lets journeys see refusals, lost connections and slow answers, and read what the app has sent. */
export const control = (reset: () => void, allowRepeats: () => void) => {
  let rules: v.InferOutput<typeof Rules> = [];
  let arrived: object[] = [];
  let released = new EventEmitter();

  /** Also lets pass what is only on its way here. */
  const release = (path: string) => {
    for (const rule of rules) if (rule.path === path) rule.held = false;
    released.emit(path);
  };

  const applyRules: MiddlewareHandler<Env> = async (context, next) => {
    const { method, path } = context.req;
    const query = context.req.query();
    const body = withoutCardData(await described(context.var.body));
    arrived.push({ method, path, query, headers: context.req.header(), body });

    const rule = rules.find((one) => one.times > 0 && begins(path, one.path) && (one.method ?? method) === method);
    if (!rule) return next();
    rule.times--;
    if (rule.carriedOut) await next();
    await sleep(rule.delayMs);
    if (rule.held) await once(released, rule.path);
    if (!rule.drop && !rule.hangUp && rule.body === undefined && rule.status === undefined)
      return rule.carriedOut ? undefined : next();
    // An answer that stands already would be sent in place of the rule's.
    context.res = undefined;
    context.finalized = false;
    if (rule.hangUp) {
      context.env.incoming.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (rule.drop) {
      // Browsers repeat a request whose kept-alive connection just ends. They don't repeat one that was answered with rubbish.
      context.env.incoming.socket.end('-');
      return RESPONSE_ALREADY_SENT;
    }
    const { status = 200, body: answer = envelope(status, 'El servidor no pudo atender tu solicitud.') } = rule;
    return typeof answer === 'string'
      ? context.body(answer, status as ContentfulStatusCode)
      : context.json(answer, status as ContentfulStatusCode);
  };

  const routes = new Hono()
    .post('/answers', async (context) => {
      const read = v.safeParse(Rules, await context.req.json().catch(() => null));
      if (!read.success) return context.text(v.summarize(read.issues), 400);
      rules.push(...read.output);
      return context.body(null, 204);
    })
    .post('/allowRepeats', (context) => {
      allowRepeats();
      return context.body(null, 204);
    })
    .post('/release', async (context) => {
      release((await context.req.json()).path);
      return context.body(null, 204);
    })
    .get('/requests', (context) => context.json(arrived))
    .post('/reset', (context) => {
      rules = [];
      arrived = [];
      released = new EventEmitter(); // what is still held must not happen in the new world
      reset();
      return context.body(null, 204);
    });
  return { applyRules, routes };
};
