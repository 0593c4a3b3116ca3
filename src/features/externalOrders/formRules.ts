import { validateEmail } from '@/core/checks';
import { failed } from '@/ui/inputs/checks';

type Contact = { mail: string; phone: string };
type Address = Contact & { city?: number | null; address: string; references: string };
/** `agreement` is null for a patient who has none. */
type Registration = Contact & { files: number; agreement: string | null };

const contactProblems = ({ mail, phone }: Contact) =>
  failed<keyof Contact>([
    ['mail', !mail.trim() && 'Campo email es requerido'],
    ['mail', !!mail && validateEmail(mail)],
    ['phone', !phone.trim() && 'Campo teléfono es requerido'],
    ['phone', !!phone.trim() && phone.length < 10 && 'Campo teléfono debe tener 10 digitos'],
  ]);

export const addressProblems = (form: Address) =>
  failed<keyof Address>([
    ['city', form.city == null && 'Campo selección de ciudad es requerido'],
    ['address', !form.address.trim() && 'Campo dirección es requerido'],
    ...contactProblems(form),
    ['references', !form.references.trim() && 'Campo referencia es requerido'],
  ]);

export const registrationProblems = (form: Registration) =>
  failed<keyof Registration>([
    ['files', !form.files && 'Debes agregar al menos 1 archivo'],
    ...contactProblems({ ...form, mail: form.mail.trim() && form.mail }),
    ['agreement', form.agreement === '' && 'Campo convenio es requerido'],
  ]);
