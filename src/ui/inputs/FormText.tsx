import type { FieldValues, Path } from 'react-hook-form';
import { type Form, FormField } from './form';
import { HalboTextInput, type HalboTextInputProps } from './HalboTextInput';
import { PasswordInput } from './PasswordInput';

type Props<V extends FieldValues, N extends Path<V>> = Omit<HalboTextInputProps, 'text' | 'value'> & {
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
export function FormText<V extends FieldValues, N extends Path<V>>(props: Props<V, N>) {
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

/** Keeps the signs that fit, as many as there is room for. A full field takes no more: that would push its end out. */
export const only = (signs: RegExp, longest: number) => (typed: string, before: string) => {
  const fitting = typed.match(signs)?.join('') ?? '';
  if (fitting.length <= Math.max(longest, before.length)) return fitting;
  return before.length < longest ? fitting.slice(0, longest) : before;
};

/** For codes that come by mail or message: the phone may offer to fill them in. */
export const oneTimeCode = { type: 'number-pad', maxLength: 10, autoComplete: 'one-time-code' } as const;
