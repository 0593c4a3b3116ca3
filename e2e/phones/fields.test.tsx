import { render, screen } from '@testing-library/react-native';
import { Platform, TextInput } from 'react-native';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';

test.each([HalboInput, HalboTextInput])('a screen reader learns the name of a filled field', (Input) => {
  render(<Input label="Dirección" labelText="Dirección" value="Av. del Bombero" />);
  expect(screen.getByLabelText('Dirección').props.value).toBe('Av. del Bombero');
  // Android drops a field's own name once there is text.
  const { 'aria-label': own } = screen.UNSAFE_getByType(TextInput).props;
  expect(own).toBe(Platform.OS === 'android' ? undefined : 'Dirección');
});

test('a field of several lines grows with its text, so that an iPhone brings it above the keyboard', () => {
  render(<HalboTextInput label="Comentario" multiline value="Muy amable" />);
  expect(screen.getByLabelText('Comentario').props).toMatchObject({ scrollEnabled: false });
  expect(screen.getByLabelText('Comentario').props.numberOfLines).toBeUndefined();
});

test("a phone's own switch gets its name", () => {
  render(<HalboSwitch label="Ingreso biométrico" />);
  expect(screen.toJSON()).toMatchObject({ props: { accessibilityLabel: 'Ingreso biométrico' } });
});
