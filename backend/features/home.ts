/*
 * Answers what a configurable screen shows, looked up by flow and screen code in a fixed table.
 * Each short tuple of the table is turned into the longer record that the answer carries, with a
 * numeric code worked out from the kind's position in a list.
 */
import { type Endpoints, refuse } from '../server/api';

/**
 * The place is a number within the screen and may repeat across kinds: the reminder has a picture,
 * a title and a message that are all 1.
 */
type Content = [kind: 'TITLE' | 'IMAGE' | 'BUTTON' | 'MESSAGE', place: number, value: string];
const picture = (place: number, file: string): Content => ['IMAGE', place, `/outside/imagenes/${file}`];

/**
 * One array serves screens 2/5 and 2/6, so a change here shows on both.
 */
const reminder: Content[] = [
  picture(1, 'reloj.svg'),
  ['TITLE', 1, 'Tu cita se acerca'],
  ['MESSAGE', 1, 'Confírmanos que *vas a venir* o escoge otra fecha.'],
  picture(2, 'cita.svg'),
];

/** What the network has set for the app's configurable screens, by flow and screen. Stars mark what matters. */
const screens: Record<string, Content[]> = {
  '2/3': [picture(1, 'listo.svg'), picture(2, 'centro.svg')],
  '2/4': [picture(1, 'cita.svg')],
  '2/5': reminder,
  '2/6': reminder,
  '4/11': [['TITLE', 1, 'Paga hoy tu tratamiento completo']],
  '5/1': [picture(1, 'tour-1.png'), picture(2, 'tour-2.png'), picture(3, 'tour-3.png')],
  '6/13': [
    ['TITLE', 1, 'Tenemos una nueva versión'],
    picture(2, 'actualizar.svg'),
    ['BUTTON', 3, 'Actualizar'],
    ['MESSAGE', 4, 'Actualiza *Mi Halbo* para seguir agendando tus citas *sin contratiempos*.'],
  ],
  '6/14': [
    ['TITLE', 1, 'Vuelve a ingresar'],
    picture(2, 'salir.svg'),
    ['BUTTON', 3, 'Cerrar sesión'],
    ['MESSAGE', 4, 'Por tu seguridad, actualiza *Mi Halbo* e ingresa *otra vez*.'],
  ],
};
/**
 * The order matters: position plus one is the code sent, so TITLE is 1 and MESSAGE is 4. A new
 * kind belongs at the end, or the existing codes shift.
 */
const kinds = ['TITLE', 'IMAGE', 'BUTTON', 'MESSAGE'];

export const home = {
  'GET configuraciones': (_, { query: { codigoFlujoProceso, codigoPantalla, tipoFiltro } }) => {
    const content =
      screens[`${codigoFlujoProceso}/${codigoPantalla}`] ?? refuse(404, 'Esta pantalla no está configurada.');
    // The codes arrive as text and go back as numbers. Spreading false adds nothing, so
    // codigoReserva is present just when the filter is ID_COLA.
    return {
      codigoFlujoDigital: Number(codigoFlujoProceso),
      nombreFlujoDigital: `Flujo ${codigoFlujoProceso}`,
      canalOrigen: 'APP_QTA',
      ...(tipoFiltro === 'ID_COLA' && { codigoReserva: 502 }),
      pantallas: [
        {
          codigoPantalla: Number(codigoPantalla),
          nombrePantalla: `Pantalla ${codigoPantalla}`,
          configuraciones: content.map(([nombreTipoObjeto, numeroTipoObjeto, valor]) => ({
            numeroTipoObjeto,
            codigoTipoObjeto: kinds.indexOf(nombreTipoObjeto) + 1,
            nombreTipoObjeto,
            valor,
          })),
        },
      ],
    };
  },
} satisfies Endpoints;
