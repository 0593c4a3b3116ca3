import { validateEmail } from '@/core/checks';

type Contact = { mail: string; phone: string };

const contactProblems = ({ mail, phone }: Contact) => [
  !mail.trim() && 'Campo email es requerido',
  !!mail && validateEmail(mail),
  !phone.trim() ? 'Campo teléfono es requerido' : phone.length < 10 && 'Campo teléfono debe tener 10 digitos',
];
const found = (problems: (string | false)[]) => problems.filter((problem): problem is string => !!problem);

export const addressProblems = (form: Contact & { city?: number | null; address: string; references: string }) =>
  found([
    form.city == null && 'Campo selección de ciudad es requerido',
    !form.address.trim() && 'Campo dirección es requerido',
    ...contactProblems(form),
    !form.references.trim() && 'Campo referencia es requerido',
  ]);

/** `agreement` is null for a patient who has none. */
export const registrationProblems = (form: Contact & { files: number; agreement: string | null }) =>
  found([
    !form.files && 'Debes agregar al menos 1 archivo',
    ...contactProblems({ ...form, mail: form.mail.trim() && form.mail }),
    form.agreement === '' && 'Campo convenio es requerido',
  ]);
