import type { ComponentProps } from 'react';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { HalboInputFormat } from '@/ui/inputs/HalboInputFormat';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import type { Mask } from '@/ui/inputs/mask';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { type Exhibits, withState } from './exhibits';

type Input = typeof HalboTextInput | typeof HalboTextInputSearch | typeof PasswordInput;
const input = (Input: Input, props: ComponentProps<typeof HalboTextInput>) =>
  withState(props.text ?? '', (text, change) => <Input {...props} text={text} onChangeText={change} />);
const newer = (props: ComponentProps<typeof HalboInput>) =>
  withState(props.value ?? '', (value, change) => <HalboInput {...props} value={value} onChangeText={change} />);
const masked = (props: ComponentProps<typeof HalboInputFormat>) =>
  withState(props.value ?? '', (value, change) => (
    <HalboInputFormat keyboardType="numeric" {...props} value={value} onChangeText={change} />
  ));

const address = 'Urdesa Central, calle Primera 512 y avenida Las Monjas';
const digits = (count: number, hidden = true): Mask => Array(count).fill(hidden ? [/\d/] : /\d/);
const card = [...digits(4), '-', ...digits(4), '-', ...digits(4), '-', ...digits(4, false)];

export const inputs: Exhibits = {
  HalboTextInput: {
    empty: input(HalboTextInput, { label: 'Número de identificación *', placeholder: 'Ingresa tu identificación' }),
    filled: input(HalboTextInput, {
      label: 'Nombres y apellidos *',
      text: 'María Fernanda Villavicencio de la Torre',
    }),
    'no label': input(HalboTextInput, { placeholder: 'Referencia de tu domicilio' }),
    multiline: input(HalboTextInput, { label: 'Comentario', placeholder: 'Cuéntanos más', multiline: true }),
    'not editable': <HalboTextInput label="Ciudad" text="Guayaquil" editable={false} />,
  },
  PasswordInput: { filled: input(PasswordInput, { label: 'Contraseña *', text: 'secreta' }) },
  HalboTextInputSearch: {
    hasIcon: input(HalboTextInputSearch, { hasIcon: true, placeholder: 'Buscar especialidad' }),
    filled: input(HalboTextInputSearch, {
      hasIcon: true,
      placeholder: 'Buscar especialidad',
      text: 'Otorrinolaringología pediátrica',
    }),
  },
  HalboInput: {
    labelSubtitleText: newer({ labelText: 'Dirección *', labelSubtitleText: 'Como en tu factura', value: address }),
    'font medium': newer({ labelText: 'Dirección *', font: 'medium', value: address }),
    'font light': newer({ labelText: 'Dirección *', font: 'light', value: address }),
    'hasNoLabel, hasSVG, hasIcon': newer({
      hasNoLabel: true,
      placeholder: 'Calle principal',
      hasSVG: true,
      renderSVG: <Drawing name="Pin" width={24} height={24} />,
      hasIcon: true,
      renderIcon: <Drawing name="EditCite" width={20} height={20} />,
    }),
  },
  HalboInputFormat: {
    'card number, showObfuscatedValue': masked({
      labelText: 'Número de tarjeta *',
      mask: card,
      showObfuscatedValue: true,
      obfuscationCharacter: 'X',
      value: '4111-2222-3333-4567',
    }),
    date: masked({
      labelText: 'Fecha de vencimiento *',
      placeholder: 'MM/AA',
      mask: [...digits(2), '/', ...digits(2)],
    }),
    secureTextEntry: masked({
      labelText: 'Código de seguridad (CVV)',
      mask: digits(4),
      secureTextEntry: true,
      value: '123',
    }),
  },
  HalboSwitch: {
    'on and off': withState(true, (on, turn) => (
      <HalboSwitch label="Ingreso biométrico" value={on} onValueChange={turn} />
    )),
    disabled: <HalboSwitch label="Ingreso biométrico" disabled />,
  },
};
