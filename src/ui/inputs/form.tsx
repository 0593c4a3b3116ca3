import { type ReactElement, type Ref, type RefObject, useRef } from 'react';
import {
  Controller,
  type DefaultValues,
  type FieldPathValue,
  type FieldValues,
  type Path,
  type RegisterOptions,
  type UseFormReturn,
  useForm,
} from 'react-hook-form';
import { InvalidField } from './InputRow';

export type Form<V extends FieldValues> = UseFormReturn<V> & {
  submit: () => void;
  /** The field that follows; none after the last. */
  after: (name: Path<V>) => Path<V> | undefined;
  places: RefObject<Partial<Record<Path<V>, { focus: () => void } | null>>>;
};

/**
 * A form that is judged when it is sent. `onMissing` gets the messages of all failing fields, in the order in which
 * `defaultValues` names them. While drawing, read a field with `useWatch`: the compiler would keep what `watch` gives.
 */
export function useHalboForm<V extends FieldValues>(
  defaultValues: V,
  onSubmit: (values: V) => void,
  onMissing: (messages: string[]) => void,
): Form<V> {
  const names = Object.keys(defaultValues) as Path<V>[];
  const form = useForm<V>({
    defaultValues: defaultValues as DefaultValues<V>,
    reValidateMode: 'onSubmit',
    shouldFocusError: false,
  });
  const submit = form.handleSubmit(onSubmit, (errors) =>
    onMissing(names.flatMap((name) => (errors[name]?.message as string | undefined) ?? [])),
  );
  return { ...form, submit, after: (name) => names[names.indexOf(name) + 1], places: useRef({}) };
}

type FieldProps<V extends FieldValues, N extends Path<V>> = {
  form: Form<V>;
  name: N;
  /** "required" is the message for an empty field. */
  rules?: Omit<RegisterOptions<V, N>, 'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'>;
  children: (field: {
    // biome-ignore lint/suspicious/noExplicitAny: inputs and pickers hand over references of their own kinds
    ref: Ref<any>;
    value: FieldPathValue<V, N>;
    onChangeText: (value: FieldPathValue<V, N>) => void;
    onSubmitEditing: () => void;
    returnKeyType?: 'next' | 'done';
    submitBehavior?: 'submit' | 'blurAndSubmit';
  }) => ReactElement;
};

/** Binds an input or a picker to its form. Enter goes on to the next field, and sends the form from the last. */
export function FormField<V extends FieldValues, N extends Path<V>>({ form, name, rules, children }: FieldProps<V, N>) {
  const { places } = form;
  const next = form.after(name);
  return (
    <Controller
      control={form.control}
      name={name}
      rules={rules}
      render={({ field, fieldState }) => (
        <InvalidField value={fieldState.invalid}>
          {children({
            ref: (place) => {
              places.current[name] = place;
            },
            value: field.value,
            onChangeText: (value) => {
              field.onChange(value);
              if (fieldState.invalid) form.clearErrors(name);
            },
            // At once: the form's own way of focusing would leave the next letters where they were.
            onSubmitEditing: () => (next ? places.current[next]?.focus() : form.submit()),
            returnKeyType: next ? 'next' : 'done',
            // The keyboard stays for the next field.
            submitBehavior: next ? 'submit' : 'blurAndSubmit',
          })}
        </InvalidField>
      )}
    />
  );
}
