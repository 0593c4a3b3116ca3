import { StyleSheet } from 'react-native';
import { typedPhone } from '@/core/checks';
import { HalboInput, type HalboInputProps } from '@/ui/inputs/HalboInput';
import { greyed } from '@/ui/theme/tones';

/** An input that is read-only, and drawn without its box, unless it has `onChangeText`. */
export const Field = (input: HalboInputProps) =>
  input.onChangeText ? (
    <HalboInput {...input} />
  ) : (
    <HalboInput {...input} readOnly styleContainerInput={styles.fixedRow} styles={[input.styles, styles.fixedText]} />
  );

type Props = { value: string; invalid?: boolean; onChange?: (text: string) => void };

export const MailField = ({ value, invalid, onChange }: Props) => (
  <Field
    labelText="Email *"
    placeholder="Email"
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    value={value}
    invalid={invalid}
    onChangeText={onChange}
  />
);

export const PhoneField = ({ value, invalid, onChange }: Props) => (
  <Field
    labelText="Teléfono *"
    placeholder="Teléfono"
    keyboardType="numeric"
    value={value}
    invalid={invalid}
    onChangeText={onChange && ((text) => onChange(typedPhone(text, value)))}
  />
);

const styles = StyleSheet.create({
  fixedRow: { marginVertical: 0, paddingHorizontal: 0, borderColor: 'transparent', backgroundColor: 'transparent' },
  fixedText: { minHeight: 32, paddingHorizontal: 0, paddingVertical: 4, color: greyed.text },
});
