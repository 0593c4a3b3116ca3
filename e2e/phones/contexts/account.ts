import type { Contexts } from '../context';

export const contexts: Contexts = {
  RegisterCode: () => ({ tipoIdentificacion: 2, numeroIdentificacion: '0900000043', mail: 'leo.gil@example.com' }),
};
