import type { ComponentProps } from 'react';
import { show } from '@/ui/layers/testing';
import { ModalActions } from './ModalActions';

type Props = ComponentProps<typeof ModalActions>;
const draw = (props: Props) => show(<ModalActions isVisible {...props} />);

const phone = { mensaje: 'Consulta exitosa.', mensajeReserva: 'Llama.', numeroContactCenter: '046009600' };
const leaving = 'Si regresas ahora perderás la información guardada hasta el momento';

test.each<[string, Props, string]>([
  ['an empty title of info', { type: 'info', title: '' }, 'Halbo|Aceptar'],
  ['an empty title of infoIcon', { type: 'infoIcon', title: '' }, 'Aceptar'],
  ['no title of infoIcon', { type: 'infoIcon', title: null }, 'Halbo|Aceptar'],
  ['an empty title of delete', { type: 'delete', title: '', message: '¿Sí?' }, '¿Sí?|Cancelar|Eliminar'],
  ['no message', { type: 'infoDeleteTerapy' }, `Eliminar Terapia|${leaving}|Aceptar|Regresar`],
  ['an empty message', { type: 'infoDeleteTerapy', message: '' }, 'Eliminar Terapia|Aceptar|Regresar'],
  ['line breaks', { type: 'info', message: 'a<br/>b<br/>c' }, 'Halbo|a\nb\nc|Aceptar'],
  ['tags as written', { type: 'delete', message: 'a<br/>b' }, 'a<br/>b|Cancelar|Eliminar'],
  ['no labels', { type: 'selectMethodBuy', nameButtom2: '' }, 'Selecciona el método de pago|Aceptar|Aceptar'],
  [
    'all that an exam needs',
    { type: 'previousPreparation', data: [{ examenes: 'GLUCOSA', preparacionPrevia: ['AYUNO.', 'BEBE AGUA.'] }] },
    'Preparación previa:|Glucosa|Ayuno.|Bebe Agua.|Aceptar',
  ],
  ['no agreements', { type: 'convention', convention: null }, 'Convenios:|No existen convenios registrados|Aceptar'],
  [
    'agreements',
    {
      type: 'convention',
      convention: [
        { nombreConvenio: 'PLAN UNO', nombreAseguradora: 'SEGURO UNO' },
        { nombreAseguradora: 'SEGURO DOS' },
      ],
    },
    'Convenios:|Plan Uno|Seguro Dos|Aceptar',
  ],
  [
    'a number to call',
    { type: 'infoConventionCiteDetailsValue', dataInfo: phone, nameButtom1: 'Llamar' },
    'Información de tu seguro|Llama.|Llamar|Regresar',
  ],
  [
    'no number to call',
    { type: 'infoConventionCiteDetailsValue', dataInfo: { mensaje: 'No atiende.', numeroContactCenter: '' } },
    'Información de tu seguro|No atiende.|Regresar',
  ],
  ['no insurer', { type: 'infoConventionValue3', dataInfo: null }, 'Información de tu seguro|Regresar'],
  ['another kind', { type: 'Info' as 'info', title: 'Halbo' }, ''],
])('shows what belongs to a kind: %s', async (_, props, expected) => {
  const { page } = await draw(props);
  const texts = [...page.querySelectorAll('[dir=auto]')].filter((one) => !one.querySelector('[dir=auto]'));
  expect(texts.map((one) => one.textContent).join('|')).toBe(expected);
});

test('hands over the very agreement that was chosen, and leaves closing to the caller', async () => {
  const agreement = { nombreConvenio: 'PLAN UNO', codigo: 7 };
  const choose = jest.fn();
  const { page, press } = await draw({ type: 'convention', convention: [agreement], onSelectConvention: choose });
  await press('Plan Uno');
  expect(choose.mock.calls).toEqual([[agreement]]);
  expect(page.textContent).toContain('Convenios:');
});
