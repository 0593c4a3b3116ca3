import { act } from 'react';
import { FormField, useHalboForm } from './form';
import { HalboTextInput } from './HalboTextInput';

const { createRoot } = require('react-dom/client');
(globalThis as any).IS_REACT_ACT_ENVIRONMENT = true;

const sent = jest.fn();
const refused = jest.fn();

function Registration() {
  const form = useHalboForm({ name: '', city: '', phone: '' }, sent, refused);
  const field = (name: 'name' | 'city' | 'phone', label: string) => (
    <FormField form={form} name={name} rules={{ required: `${label} es requerido` }}>
      {(field) => <HalboTextInput label={label} {...field} />}
    </FormField>
  );
  // The order on the page is not the one in which the fields came to be.
  return (
    <>
      {field('phone', 'Teléfono')}
      {field('city', 'Ciudad')}
      {field('name', 'Nombre')}
    </>
  );
}

test('Enter goes on to the next field and sends the form from the last, which names all that is missing in its order', async () => {
  const page = document.body.appendChild(document.createElement('div'));
  await act(async () => createRoot(page).render(<Registration />));
  const input = (label: string) => page.querySelector<HTMLInputElement>(`[aria-label="${label}"]`)!;
  const enter = (label: string) =>
    act(async () => {
      input(label).dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
    });
  const type = (label: string, text: string) =>
    act(async () => {
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input(label), text);
      input(label).dispatchEvent(new Event('input', { bubbles: true }));
    });

  await act(async () => input('Nombre').focus());
  await enter('Nombre');
  expect(document.activeElement).toBe(input('Ciudad'));
  await type('Ciudad', 'Guayaquil');
  await enter('Teléfono');
  expect(refused).toHaveBeenCalledWith(['Nombre es requerido', 'Teléfono es requerido']);

  await type('Nombre', 'Ana');
  await type('Teléfono', '0991234567');
  await enter('Teléfono');
  expect(sent.mock.calls[0][0]).toEqual({ name: 'Ana', city: 'Guayaquil', phone: '0991234567' });
});
