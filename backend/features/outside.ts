import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { picture } from '../world/pictures';

const page = (title: string, text: string | ((context: Context) => string)) => (context: Context) =>
  context.html(html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      body { font: 18px/1.5 sans-serif; margin: 2rem auto; max-width: 36rem; padding: 0 1rem; }
    </style>
  </head>
  <body>
    <h1>${title}</h1>
    <p>${typeof text === 'string' ? text : text(context)}</p>
  </body>
</html>`);

/** Other people's services: web pages that the app opens, pictures. */
export const outside = new Hono()
  .get(
    '/politicas',
    page('Política de protección de datos personales', 'Cuidamos tus datos y solo los usamos para atenderte.'),
  )
  .get(
    '/terminos-y-condiciones',
    page('Términos y condiciones', 'Al usar Mi Halbo aceptas estos términos y condiciones.'),
  )
  .get('/experiencia', page('Cuéntanos tu experiencia', '¿Cómo te atendimos hoy?'))
  .get('/tienda/:system?', page('Mi Halbo en la tienda', 'Aquí se descarga la nueva versión.'))
  .get(
    '/mapa',
    page('Mapa', ({ req }) => `Cómo llegar a ${req.query('q')}`),
  )
  .get('/videoconsulta/:codigoReserva', page('Videoconsulta', 'Tu médico te atenderá en un momento.'))
  .get('/imagenes/:file', ({ req, body, notFound }) => {
    const found = picture(req.param('file'));
    return found ? body(found.bytes, 200, { 'Content-Type': found.type }) : notFound();
  });
