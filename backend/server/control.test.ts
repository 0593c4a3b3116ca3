/** @jest-environment node */
import { Hono } from 'hono';
import { type Env, ownPagesOnly } from './control';

test.each([
  ['127.0.0.1', 200],
  ['::1', 200],
  ['::ffff:127.0.0.1', 200],
  ['192.0.2.7', 403],
  ['::ffff:192.0.2.7', 403],
  ['2001:db8::1', 403],
  [undefined, 403],
])('a request for localhost that comes from %s is answered with %d', async (remoteAddress, status) => {
  const server = new Hono<Env>().get('/', ownPagesOnly, (context) => context.text('OK'));
  const answer = await server.request('http://localhost/', {}, { incoming: { socket: { remoteAddress } } });
  expect(answer.status).toBe(status);
});
