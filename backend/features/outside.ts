/*
 * Serves the pages, fonts and pictures that would otherwise come from outside services. The text
 * pages share one HTML template: page is called with the content when the routes are set up and
 * gives back the handler that fills it in for each request. That template asks for its fonts from
 * the font route here, under the /outside/letras path, so the two must agree on the weights 400
 * and 700. Any other weight gets the 400 font.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { font, picture } from '../world/pictures';

/** Headings, each with the lines below it. */
type Sections = Record<string, string>;

/**
 * The text may be a function, which runs per request; the map page needs this to show the query's
 * q. Hono's html escapes plain strings and leaves nested html fragments as markup, so a section
 * has to be built with html, and tags written inside a plain text would show as text. The title
 * serves as the document title, the label of main and the heading. Sections appear in the order in
 * which they are written.
 */
const page =
  (title: string, text: string | ((context: Context) => string), sections: Sections = {}) =>
  (context: Context) =>
    context.html(html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      @font-face { font-family: Nunito; font-weight: 400; font-display: swap; src: url(/outside/letras/400); }
      @font-face { font-family: Nunito; font-weight: 700; font-display: swap; src: url(/outside/letras/700); }
      html { background: #F9FAFB; scrollbar-width: thin; scrollbar-color: #66B4E9 transparent; }
      body { font: 16px/1.4 Nunito, sans-serif; color: #3A5068; margin: 0 auto; max-width: 36rem; padding: 16px; }
      h1 { font-size: 24px; line-height: 1.25; color: #0A2240; margin: 0 0 12px; }
      h2 { font-size: 16px; color: #0055AA; margin: 0 0 4px; }
      p { margin: 0; }
      .example { font-size: 14px; color: #0A2240; background: #E6F1FA; border-radius: 8px; padding: 10px 12px; margin-bottom: 12px; }
      section { background: #fff; border: 1px solid #E7E9EC; border-radius: 8px; padding: 12px; margin-top: 12px; }
    </style>
  </head>
  <body>
    <main aria-label="${title}">
      <h1>${title}</h1>
      <p class="example"><b>Página de ejemplo.</b> En su lugar irá la verdadera.</p>
      <p>${typeof text === 'string' ? text : text(context)}</p>
      ${Object.entries(sections).map(([heading, lines]) => html`<section><h2>${heading}</h2><p>${lines}</p></section>`)}
    </main>
  </body>
</html>`);

/** Other people's services: web pages that the app opens, pictures. */
export const outside = new Hono()
  .get(
    '/politicas',
    page('Política de protección de datos personales', 'Cuidamos tus datos y solo los usamos para atenderte.', {
      'Qué guardamos': 'Tu nombre, tu identificación, tus datos de contacto y tu historia de atenciones.',
      'Quién los ve': 'Tú, los médicos que te atienden y los familiares a quienes des permiso.',
      'Tus derechos': 'Puedes pedir una copia de tus datos, corregirlos o solicitar que los eliminemos.',
    }),
  )
  .get(
    '/terminos-y-condiciones',
    page('Términos y condiciones', 'Al usar Mi Halbo aceptas estos términos y condiciones.', {
      'Tu cuenta': 'Es personal. No compartas tu contraseña con nadie.',
      'Tus citas': 'Si no puedes asistir, cambia o cancela tu cita con tiempo.',
      'Tus pagos': 'Antes de pagar ves el valor total. La factura llega a tu correo.',
    }),
  )
  .get(
    '/experiencia',
    page('Cuéntanos tu experiencia', 'Una encuesta te haría preguntas como estas. Aquí no se recogen respuestas.', {
      'La atención': '¿Cómo te atendimos hoy?',
      'La espera': '¿Te recibimos a la hora de tu cita?',
      'La app': '¿Encontraste con facilidad lo que buscabas?',
    }),
  )
  .get('/tienda/:system?', page('Mi Halbo en la tienda', 'Aquí se descarga la nueva versión.'))
  .get(
    '/mapa',
    page('Mapa', ({ req }) => `Cómo llegar a ${req.query('q')}`),
  )
  .get('/videoconsulta/:codigoReserva', page('Videoconsulta', 'Tu médico te atenderá en un momento.'))
  .get('/letras/:weight', ({ req, body }) =>
    body(new Uint8Array(font(req.param('weight') === '700' ? 700 : 400)), 200, {
      'Content-Type': 'font/woff2',
    }),
  )
  .get('/imagenes/:file', ({ req, body, notFound }) => {
    // The name is looked up through picture, which also says what type the bytes are, so SVG and
    // PNG files share this route.
    const found = picture(req.param('file'));
    // A name that picture doesn't know becomes Hono's 404 answer.
    return found ? body(found.bytes, 200, { 'Content-Type': found.type }) : notFound();
  });
