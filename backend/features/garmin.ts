/*
 * Plays both sides of linking a Garmin account. The broker issues a request token, the consent
 * page passes its verifier on to the return address, and the broker then trades the two for an
 * access token and its secret. What was issued is kept for each world, so that other code can
 * later ask whether a token pair is genuine.
 */
import { randomUUID } from 'node:crypto';
import { type Endpoints, refuse } from '../server/api';
import { seeded, type World } from '../world/world';

// Garmin's consent page, and the network's broker that trades its verifier for the user's tokens.

/** The verifier of each request token that is not used up, and the secret of each access token. */
const issued = seeded(() => ({ verifiers: new Map<string, string>(), secrets: new Map<string, string>() }));

/**
 * The secret must be present, because for an unknown token the lookup gives undefined, which would
 * equal a missing secret.
 */
export const isGarminToken = (world: World, token: string, secret: unknown) =>
  !!secret && issued(world).secrets.get(token) === secret;

/** A frame can't be asked where it is, so each page tells. */
const page = (content: string) =>
  new Response(
    `<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>Garmin Connect</title>
    <style>
      body { font: 18px/1.5 sans-serif; margin: 7rem auto 2rem; max-width: 30rem; padding: 0 1rem; }
      a { display: block; margin-top: 12px; padding: 12px; border: 1px solid #111; color: #111; text-align: center; text-decoration: none; }
      a:first-of-type { background: #111; color: #fff; }
    </style>
  </head>
  <body>
    <main aria-label="Garmin Connect"><h1>Garmin Connect</h1>${content}</main>
    <script>parent.postMessage({ address: location.href }, '*')</script>
  </body>
</html>`,
    { headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );

export const garmin = {
  'POST /outside/broker/v1/garmin/generarTokenYSolicitarPermiso': (world, { origin }) => {
    const key = randomUUID();
    issued(world).verifiers.set(key, randomUUID());
    const authorization_url = `${origin}/outside/garmin/permiso?oauth_token=${key}`;
    return Response.json({ statusCode: 200, body: { request_token: { key }, authorization_url } });
  },
  'GET /outside/garmin/permiso': (world, { query: { oauth_token = '' } }) => {
    const verifier = issued(world).verifiers.get(oauth_token) ?? refuse(404, 'Esta solicitud ya no existe.');
    // The ampersand is escaped because the address goes into an HTML attribute. The link to accept
    // adds the verifier, the one to decline adds the word "null".
    const back = `/outside/garmin/retorno?oauth_token=${oauth_token}&amp;oauth_verifier=`;
    return page(
      `<p>Página de ejemplo. ¿Compartes tus pasos y tu sueño con Mi Halbo?</p><a href="${back}${verifier}">Aceptar</a><a href="${back}null">No acepto</a>`,
    );
  },
  'GET /outside/garmin/retorno': () => page('<p>Volviendo a Mi Halbo…</p>'),
  'POST /outside/broker/v1/garmin/obtenerAccessToken': (world, { body: { request_token, oauth_verifier } }) => {
    const { verifiers, secrets } = issued(world);
    // An unknown request token has no verifier, so an absent one in the body must not count as
    // equal.
    const valid = !!oauth_verifier && verifiers.get(request_token?.key) === oauth_verifier;
    // Deleted before the result is looked at, so a failed attempt uses up the request token as
    // well.
    verifiers.delete(request_token?.key);
    // The HTTP status stays 200; the refusal is in the `statusCode` of the body.
    if (!valid) return Response.json({ statusCode: 401, body: '' });
    const [access_token, access_token_secret] = [randomUUID(), randomUUID()];
    secrets.set(access_token, access_token_secret);
    // The inner body is JSON written as text, so the client has to parse it a second time.
    return Response.json({ statusCode: 200, body: JSON.stringify({ access_token, access_token_secret }) });
  },
} satisfies Endpoints;
