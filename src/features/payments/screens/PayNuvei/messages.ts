import * as v from 'valibot';
import { canalOrigen } from '@/core/http';
import { object } from '@/core/schema';
import type { initialSignInState } from '@/store/account/reducer';
import { NuveiCardSchema } from '../../data/records';

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

/** The card of the gateway's answer; null when the page has posted the text of an error. */
export const cardOf = (text: string) => {
  const answer = v.safeParse(object({ card: NuveiCardSchema }), parse(text));
  return answer.success ? answer.output.card : null;
};

export const isAlreadyAdded = (text: string) => text.split(' ').slice(0, 3).join(' ') === 'Card already added:';

const mask = '****';
const secretField = /token|^bin$|^number$|^expiry|^cv[cv]$/i;

/** What the page has posted, without anything that identifies or charges the card. */
const withoutSecrets = (text: string): unknown => {
  const answer = parse(text);
  if (!answer || typeof answer !== 'object') return { data: text.replace(/(added:\s*).+/is, `$1${mask}`) };
  return JSON.parse(JSON.stringify(answer), (field, value) => (secretField.test(field) ? mask : value));
};

export const addCardEvent = (user: typeof initialSignInState, email: string, text: string) => {
  const id = user.numeroIdentificacion ?? '';
  return {
    canalOrigen,
    nombreEvento: 'ADD_CARD',
    paramertroConsulta: id,
    usuarioIngreso: id,
    request: {
      // Field by field: the slice also holds the digest of the password.
      usuarioLogin: {
        idUsuario: user.idUsuario,
        codigoTipoIdentificacion: user.codigoTipoIdentificacion,
        numeroIdentificacion: id,
        numeroPaciente: user.numeroPaciente,
        primerNombre: user.primerNombre,
        segundoNombre: user.segundoNombre,
        primerApellido: user.primerApellido,
        segundoApellido: user.segundoApellido,
        mail: user.mail,
        telefonoMovil: user.telefonoMovil,
      },
      userAddCard: { id, email },
    },
    tramaWs: { code: 200, data: withoutSecrets(text) },
  };
};
