import type { ComponentProps } from 'react';
import { type FieldValues, type Path, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { FormField, type useHalboForm } from '@/ui/inputs/form';
import { HalboTextInput, type HalboTextInputProps } from '@/ui/inputs/HalboTextInput';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboText } from '@/ui/text/HalboText';

type Form<V extends FieldValues> = ReturnType<typeof useHalboForm<V>>;

type TextProps<V extends FieldValues, N extends Path<V>> = Omit<HalboTextInputProps, 'text' | 'value'> & {
  form: Form<V>;
  name: N;
  /** The words for an empty field. */
  required: string;
  /** The words for the first thing that is wrong, and "" when nothing is. */
  check?: (value: string, form: V) => string;
  /** What a change makes of the text. */
  take?: (typed: string, before: string) => string;
  /** For passwords. */
  hidden?: boolean;
};

/** A text of a form. */
export function FormText<V extends FieldValues, N extends Path<V>>(props: TextProps<V, N>) {
  const { form, name, required, check, take, hidden, ...input } = props;
  const Input = hidden ? PasswordInput : HalboTextInput;
  return (
    <FormField form={form} name={name} rules={{ required, validate: (value, all) => check?.(value, all) || true }}>
      {({ value, onChangeText, ...field }) => (
        <Input
          autoCorrect={false}
          {...input}
          {...field}
          value={value}
          onChangeText={(typed) => onChangeText((take ? take(typed, value) : typed) as typeof value)}
        />
      )}
    </FormField>
  );
}

/** Keeps the signs that fit. What is too long isn't cut: that would make another number of it. */
export const only = (signs: RegExp, longest: number) => (typed: string, before: string) => {
  const fitting = typed.match(signs)?.join('') ?? '';
  return fitting.length > longest && fitting.length > before.length ? before : fitting;
};

/** For codes that come by mail: the phone may offer to fill them in. */
export const oneTimeCode = { type: 'number-pad', maxLength: 10, autoComplete: 'one-time-code' } as const;

export const identityCard = 2;
export const passport = 3;
const identificationTypes = [
  { label: 'Cédula', value: identityCard },
  { label: 'Pasaporte', value: passport },
];

type Identification = { tipoIdentificacion: number; numeroIdentificacion: string };
type IdentificationProps<V extends Identification> = Pick<
  TextProps<Identification, 'numeroIdentificacion'>,
  'check'
> & {
  form: Form<V>;
  /** What a passport's number may be typed with. */
  passportSigns: RegExp;
  onTypeChange?: () => void;
};

/** Who somebody is: the kind of his document and its number. */
export function IdentificationFields<V extends Identification>(props: IdentificationProps<V>) {
  const form = props.form as unknown as Form<Identification>;
  const type = useWatch({ control: form.control, name: 'tipoIdentificacion' });
  const card = type === identityCard;
  return (
    <>
      <FormField form={form} name="tipoIdentificacion">
        {({ ref, value, onChangeText }) => (
          <HalboDropdown
            ref={ref}
            label="Tipo de identificación *"
            placeholder="Seleccione un tipo de identificación"
            items={identificationTypes}
            selectedValue={identificationTypes.find((one) => one.value === value)}
            onValueChange={(one) => {
              onChangeText(one.value);
              props.onTypeChange?.();
            }}
          />
        )}
      </FormField>
      <FormText
        form={form}
        name="numeroIdentificacion"
        required="Campo identificación es requerido"
        check={props.check}
        label="Número de identificación *"
        placeholder="Ingresa tu número de identificación"
        autoComplete="username"
        type={card ? 'number-pad' : 'default'}
        take={card ? only(/\d/g, 10) : only(props.passportSigns, 13)}
      />
    </>
  );
}

type NewPassword = { pass: string; claveIgual: string };
type Labels = Pick<ComponentProps<typeof HalboTextInput>, 'label' | 'placeholder'>;

/** A new password, typed twice. */
export function NewPasswordFields<V extends NewPassword>(props: { form: Form<V>; first: Labels; again: Labels }) {
  const form = props.form as unknown as Form<NewPassword>;
  const password = { form, hidden: true, autoComplete: 'new-password' } as const;
  return (
    <>
      <FormText
        {...password}
        {...props.first}
        name="pass"
        required={noPassword}
        check={(pass) => {
          if (!pass.trim()) return noPassword;
          return pass.length < 8 ? 'Campo contraseña debe tener al menos 8 digitos' : '';
        }}
        mainContainerStyle={styles.password}
      />
      <HalboText text="Tu contraseña debe tener 8 dígitos mínimo" textStyle={styles.hint} />
      <FormText
        {...password}
        {...props.again}
        name="claveIgual"
        required="Campo confirmar contraseña es requerido"
        check={(again, { pass }) => (again === pass ? '' : 'Las contraseñas no coinciden')}
      />
    </>
  );
}
const noPassword = 'Campo contraseña es requerido';

const styles = StyleSheet.create({
  password: { marginBottom: 0 },
  hint: { marginTop: -12, marginBottom: 10, fontSize: 12 },
});
