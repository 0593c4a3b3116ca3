import { messagesOf } from '@/ui/inputs/checks';
import { problemsOf } from './form';

const valid = { fechaDesde: '30/01/2024', fechaHasta: '02/02/2024', motivo: 'Seguro', acceptsTerms: true };

test.each([
  [{}, null],
  [{ fechaHasta: '30/01/2024' }, null],
  [{ fechaHasta: '' }, /todos los campos/],
  [{ motivo: '', acceptsTerms: false }, /todos los campos/],
  [{ fechaHasta: '31/12/2023', acceptsTerms: false }, /no puede ser anterior/],
  [{ acceptsTerms: false }, /acepta los términos/],
])('a form with %o gives the warning %s', (change, warning) => {
  expect(messagesOf(problemsOf({ ...valid, ...change }))).toEqual(warning ? [expect.stringMatching(warning)] : []);
});
