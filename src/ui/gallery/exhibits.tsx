import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { CustomBackgroundHalbo } from '@/ui/frames/CustomBackgroundHalbo';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { HalboInputFormat } from '@/ui/inputs/HalboInputFormat';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import type { Mask } from '@/ui/inputs/mask';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { HalboDatePicker } from '@/ui/pickers/HalboDatePicker';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { HalboTextParts } from '@/ui/text/HalboTextParts';
import { getBoldText, getStyledText } from '@/ui/text/starred';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';

export type Exhibit = { name: string; show: () => ReactNode };

/** Keeps what an exhibit changes, as the screen around it would. */
function Kept<T>({ first, children }: { first: T; children: (value: T, change: (value: T) => void) => ReactNode }) {
  const [value, change] = useState(first);
  return children(value, change);
}
const exhibit = (name: string, show: () => ReactNode): Exhibit => ({ name, show });
const kept = <T,>(name: string, first: T, show: (value: T, change: (value: T) => void) => ReactNode) =>
  exhibit(name, () => <Kept first={first}>{show}</Kept>);

const specialty = 'Otorrinolaringología pediátrica';
const notice =
  'Tienes una cita pendiente de esta especialidad en tu tratamiento de rehabilitación pulmonar pediátrica.';

export const texts: Exhibit[] = [
  ...Object.values(HalboTextType).map((textType) =>
    exhibit(`HalboText ${textType}`, () => (
      <HalboText
        text={specialty}
        textType={textType}
        style={{ backgroundColor: /^button(IAPrimary)?$/.test(textType) ? Colors.HalboCelesteAlto : undefined }}
      />
    )),
  ),
  exhibit('HalboText color', () => <HalboText text="$ 1.240,50" color={Colors.HalboCeleste} textType="medium" />),
  exhibit('HalboText numberLines', () => <HalboText text={`${notice} ${notice}`} numberLines={2} />),
  exhibit('HalboText textParts', () => (
    <HalboText
      textType="medium"
      textParts={[
        { text: 'Total a pagar: ' },
        { text: '$ 1.240,50', color: Colors.HalboCeleste, style: { fontSize: 18 } },
        { text: ' con tu seguro', textType: 'book' },
      ]}
    />
  )),
  exhibit('HalboText onPress', () => <HalboText text="Olvidé mi contraseña" onPress={() => {}} />),
  exhibit('HalboTextParts', () => (
    <HalboTextParts textType="medium" numberLines={2}>
      <Text>Tienes una </Text>
      <Text style={{ color: Colors.HalboCeleste, fontSize: 18 }}>cita pendiente</Text>
      <Text> de esta especialidad</Text>
    </HalboTextParts>
  )),
  exhibit('getBoldText', () =>
    getBoldText('Llámanos al *04 600 9600* para agendarla.', { fontSize: 16 }, { fontFamily: Fonts.MEDIUM }),
  ),
  exhibit('getStyledText', () =>
    getStyledText(
      'Ingresa el *código de seguridad* enviado a tu *teléfono*.',
      { fontSize: 16 },
      { 'código de seguridad': { color: Colors.HalboCeleste } },
    ),
  ),
];

const kinds = ['buttonDisabled', 'buttonTeraphy', 'buttonYesNo', 'Agendar', 'buttonEditCite', 'buttonDeleteCite'];

export const buttons: Exhibit[] = [
  ...Object.values(HalboButtonType).map((buttonType) =>
    exhibit(`HalboButton ${buttonType}`, () => <HalboButton buttonType={buttonType} text="Crear una cuenta" />),
  ),
  exhibit('HalboButton disabled', () => <HalboButton disabled text="Ingresar" />),
  exhibit('HalboButton showLoading', () => <HalboButton showLoading text="Ingresar" />),
  exhibit('HalboButton customWidth, customHeight', () => (
    <HalboButton customWidth={150} customHeight={46} text="Ver resultado" />
  )),
  exhibit('HalboButton icon', () => (
    <HalboButton
      buttonType="primaryIA"
      text="Ver más sugerencias"
      innerStyle={{ flexDirection: 'row', alignItems: 'center' }}
      icon={<Drawing name="IAWhite" width={24} height={24} />}
    />
  )),
  exhibit('HalboButton, long text', () => (
    <HalboButton text={`Agendar otra cita de ${specialty} para mi familiar`} customWidth={220} />
  )),
  exhibit('ButtonCustomHalbo', () => <ButtonCustomHalbo textButton="Confirmar y pagar ahora" />),
  exhibit('ButtonCustomHalbo disabled', () => <ButtonCustomHalbo textButton="Confirmar y pagar ahora" disabled />),
  ...[false, true].map((disabled) =>
    exhibit(`ButtonCustomHalbo buttonValue${disabled ? ' disabled' : ''}`, () => (
      <ButtonCustomHalbo type="buttonValue" textButton="Continuar" total="$1.240,50" disabled={disabled} />
    )),
  ),
  ...kinds.map((type) =>
    exhibit(`ButtonCustomHalbo ${type}`, () => (
      <View style={{ gap: 8 }}>
        <ButtonCustomHalbo type={type} textButton="Editar cita" hasIcon />
        <ButtonCustomHalbo type={type} textButton="Editar cita" disabled colorLoader={Colors.HalboAmarillo} />
      </View>
    )),
  ),
  exhibit('ButtonCustomHalbo, light', () => (
    <ButtonCustomHalbo
      textButton="Enviar link"
      styleButton={{ backgroundColor: Colors.InfoCardBackground, borderRadius: 8 }}
      styleText={{ color: Colors.HalboCeleste, fontSize: 18 }}
    />
  )),
];

const digits = (count: number, hidden = true): Mask => Array(count).fill(hidden ? [/\d/] : /\d/);
const card: Mask = [...digits(4), '-', ...digits(4), '-', ...digits(4), '-', ...digits(4, false)];

export const inputs: Exhibit[] = [
  kept('HalboTextInput', '', (text, change) => (
    <HalboTextInput
      label="Número de identificación *"
      placeholder="Ingresa tu identificación"
      autoComplete="username"
      text={text}
      onChangeText={change}
    />
  )),
  kept('HalboTextInput, filled', 'María Fernanda Villavicencio de la Torre', (text, change) => (
    <HalboTextInput label="Nombres y apellidos *" text={text} onChangeText={change} />
  )),
  kept('HalboTextInput, no label', '', (text, change) => (
    <HalboTextInput placeholder="Referencia de tu domicilio" text={text} onChangeText={change} />
  )),
  kept('HalboTextInput multiline', '', (text, change) => (
    <HalboTextInput label="Comentario" placeholder="Cuéntanos más" multiline text={text} onChangeText={change} />
  )),
  exhibit('HalboTextInput, not editable', () => <HalboTextInput label="Ciudad" text="Guayaquil" editable={false} />),
  kept('PasswordInput', 'secreta', (text, change) => (
    <PasswordInput label="Contraseña *" placeholder="Ingresa tu contraseña" text={text} onChangeText={change} />
  )),
  kept('HalboTextInputSearch', '', (text, change) => (
    <HalboTextInputSearch hasIcon placeholder="Buscar especialidad" text={text} onChangeText={change} />
  )),
  kept('HalboTextInputSearch, filled', specialty, (text, change) => (
    <HalboTextInputSearch hasIcon placeholder="Buscar especialidad" text={text} onChangeText={change} />
  )),
  ...(['book', 'medium', 'light'] as const).map((font) =>
    kept(`HalboInput ${font}`, 'Urdesa Central, calle Primera 512', (value, onChangeText) => (
      <HalboInput
        labelText="Dirección *"
        labelSubtitleText="Como en tu factura"
        font={font}
        value={value}
        onChangeText={onChangeText}
      />
    )),
  ),
  kept('HalboInput hasNoLabel, hasSVG, hasIcon', '', (value, onChangeText) => (
    <HalboInput
      hasNoLabel
      labelText="Buscar"
      hasSVG
      renderSVG={<Drawing name="Search" width={24} height={24} />}
      hasIcon
      renderIcon={<Drawing name="IconDown" width={18} height={10} />}
      placeholder="Calle principal"
      value={value}
      onChangeText={onChangeText}
    />
  )),
  kept('HalboInputFormat, card number', '4111-2222-3333-4567', (value, onChangeText) => (
    <HalboInputFormat
      labelText="Número de tarjeta *"
      mask={card}
      showObfuscatedValue
      obfuscationCharacter="X"
      keyboardType="numeric"
      autoComplete="cc-number"
      value={value}
      onChangeText={onChangeText}
    />
  )),
  kept('HalboInputFormat, expiry', '', (value, onChangeText) => (
    <HalboInputFormat
      labelText="Fecha de vencimiento *"
      placeholder="MM/AA"
      mask={[...digits(2), '/', ...digits(2)]}
      keyboardType="numeric"
      autoComplete="cc-exp"
      value={value}
      onChangeText={onChangeText}
    />
  )),
  kept('HalboInputFormat secureTextEntry', '123', (value, onChangeText) => (
    <HalboInputFormat
      hasNoLabel
      labelText="Código de seguridad (CVV)"
      mask={digits(4)}
      keyboardType="numeric"
      secureTextEntry
      value={value}
      onChangeText={onChangeText}
    />
  )),
];

const documents = ['Cédula', 'Pasaporte'].map((label, value) => ({ label, value }));
const cities = Array.from({ length: 200 }, (_, value) => ({
  label: value === 3 ? 'San Miguel de los Bancos, Santo Domingo de los Tsáchilas' : `ciudad ${value + 1}`,
  value,
}));

export const pickers: Exhibit[] = [
  kept('HalboDropdown', documents[5], (item, change) => (
    <HalboDropdown
      label="Tipo de identificación *"
      placeholder="Selecciona"
      items={documents}
      selectedValue={item}
      onValueChange={change}
    />
  )),
  exhibit('HalboDropdown disablePicker', () => (
    <HalboDropdown label="Tipo de identificación" items={documents} selectedValue={documents[0]} disablePicker />
  )),
  kept('HalboPicker', {}, (item, change) => (
    <HalboPicker
      labelText="Ciudad *"
      title="Selecciona la ciudad"
      placeholder="selecciona tu ciudad"
      items={cities}
      item={item}
      onItemChange={change}
    />
  )),
  kept('HalboPicker, chosen, isNullable', cities[3], (item, change) => (
    <HalboPicker labelText="Ciudad *" placeholder="todas" items={cities} item={item} onItemChange={change} isNullable />
  )),
  exhibit('HalboPicker disabled', () => <HalboPicker labelText="Provincia" placeholder="Provincia" disabled />),
  exhibit('HalboDatePicker', () => <HalboDatePicker hasNoLabel placeholder="Desde la fecha" />),
  exhibit('HalboDatePicker, birthday', () => (
    <HalboDatePicker label="Fecha de nacimiento *" placeholder="Fecha de nacimiento" opensOn="years" />
  )),
  ...(['checked', 'radio'] as const).map((type) =>
    kept(`CheckedHalbo ${type}`, true, (checked, change) => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24 }}>
        <CheckedHalbo type={type} label="De este color" checked={checked} onPress={() => change(!checked)} />
        <CheckedHalbo
          type={type}
          label="De otro color"
          checked={checked}
          onPress={() => change(!checked)}
          backgroundColor={Colors.HalboCeleste}
          borderColorCheked={Colors.HalboCeleste}
          colorBackgroundCheked={Colors.HalboCelesteButton}
        />
        <CheckedHalbo type={type} label="Apagada" disabled backgroundDisabled={Colors.HalboBorderDisabled} />
        <CheckedHalbo type={type} label="Laboratorio" checked={!checked} onPress={() => change(!checked)}>
          <HalboText text="Laboratorio" textType="book" />
        </CheckedHalbo>
      </View>
    )),
  ),
];

export const frames: Exhibit[] = [
  exhibit('HalboFilter', () => <HalboFilter text="Ana, (Yo)" onPress={() => {}} />),
  exhibit('HalboFilter, long text', () => (
    <HalboFilter text={`María Fernanda Villavicencio de la Torre, ${specialty}`} onPress={() => {}} />
  )),
  exhibit('CustomBackgroundHalbo', () => (
    <View style={{ height: 160 }}>
      <CustomBackgroundHalbo title="Resultados" subtitle={specialty}>
        <HalboText text={notice} style={{ padding: 16 }} />
      </CustomBackgroundHalbo>
    </View>
  )),
];
