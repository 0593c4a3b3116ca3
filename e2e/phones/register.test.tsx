import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Register } from '@/features/account/screens/Register/Register';
import { Layers } from '@/ui/layers/Layer';

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(`${label} *`), text);

const verify = jest.fn(async () => {});
beforeEach(() => {
  const others = { userExists: false, hideUserExists: jest.fn(), handleInitiateForgotPasswordClick: jest.fn() };
  render(
    <Layers>
      <Register {...others} handleVerifyUserAccountClick={verify} />
    </Layers>,
  );
});

test('a passport is typed on a keyboard with letters', () => {
  const keyboard = () => screen.getByLabelText('Número de identificación *').props.keyboardType;
  expect(keyboard()).toBe('number-pad');
  fireEvent.press(screen.getByLabelText(/^Tipo de identificación/));
  fireEvent.press(screen.getByLabelText('Pasaporte'));
  expect(keyboard()).toBe('default');
});

test('an address is registered without the blank that the keyboard puts behind its suggestions', async () => {
  type('Número de identificación', '0900000035');
  type('Correo electrónico', 'noe.vera@example.com ');
  fireEvent.press(screen.getByLabelText(/^Fecha de nacimiento/));
  for (const name of ['1990', 'Febrero', '1 de febrero de 1990']) fireEvent.press(screen.getByLabelText(name));
  type('Teléfono móvil', '0987654321');
  type('Contraseña', 'Clave123');
  type('Repite tu contraseña', 'Clave123');
  fireEvent.press(screen.getByText('Siguiente'));
  await waitFor(() => expect(verify).toHaveBeenCalledWith(expect.objectContaining({ mail: 'noe.vera@example.com' })));
});
