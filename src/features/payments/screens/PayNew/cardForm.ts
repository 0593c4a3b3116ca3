import { validateCreditCardNumber, validateEmail } from '@/core/checks';
import { failed } from '@/ui/inputs/checks';

/** The number and the expiry are held as their masks write them: "4111-1111-…", "12/30". */
export const emptyCard = { name: '', number: '', expiry: '', cvv: '' };
export type CardForm = typeof emptyCard;

const digitsOf = (text: string) => text.replace(/\D/g, '');
const shortestNumber = 13;

export const cvvLength = (number: string) => (validateCreditCardNumber(digitsOf(number)) === 'Amex' ? 4 : 3);

export const problemsOf = ({ name, number, expiry, cvv }: CardForm, price: string, email: string) => {
  const month = Number.parseInt(expiry, 10);
  const length = cvvLength(number);
  return failed<keyof CardForm>([
    ['number', !number && 'Campo número de tarjeta es requerido'],
    ['name', !name.trim() && 'Campo nombre de tarjeta es requerido'],
    ['expiry', !expiry && 'Campo fecha de vencimiento es requerido'],
    ['cvv', !cvv && 'Campo código de seguridad es requerido'],
    ['expiry', (month > 12 || month < 1) && 'Mes de fecha de vencimiento incorrecto'],
    ['number', !!number && digitsOf(number).length < shortestNumber && 'La tarjeta ingresada es invalida'],
    ['expiry', !!expiry && digitsOf(expiry).length < 4 && 'Fecha de vencimiento debe tener 4 digitos'],
    ['cvv', !!cvv && cvv.length < length && `Código de seguridad debe tener ${length} digitos`],
    [null, !Number.parseFloat(price) && 'Campo precio es requerido'],
    [null, !!email && validateEmail(email)],
  ]);
};

export const kushkiCard = ({ name, number, expiry, cvv }: CardForm) => ({
  name: name.toUpperCase(),
  number: digitsOf(number),
  expiryMonth: expiry.slice(0, 2),
  expiryYear: expiry.slice(3),
  // The field shows no more than this, also when it was filled for another card.
  cvv: cvv.slice(0, cvvLength(number)),
});
