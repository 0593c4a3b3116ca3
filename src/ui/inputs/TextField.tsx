import { type ComponentProps, type ReactNode, type Ref, useContext, useId, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import { InputRow, InvalidField, invalidHint } from './InputRow';

export type FieldProps = Omit<TextInputProps, 'style'> &
  Pick<ComponentProps<typeof InputRow>, 'invalid'> & { ref?: Ref<TextInput> };
type Props = FieldProps &
  Pick<ComponentProps<typeof InputRow>, 'label' | 'note' | 'rowStyle'> & {
    /** Stand in the row on either side of the text. */
    before?: ReactNode;
    after?: ReactNode;
    containerStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<TextStyle>;
  };

/** The one text field under all inputs. */
export function TextField({
  label,
  note,
  rowStyle,
  invalid: failed,
  before,
  after,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...field
}: Props) {
  const [focused, setFocused] = useState(false);
  const invalid = useContext(InvalidField) || failed;
  const id = useId();
  // Android's screen reader says a field's own name only while the field is empty.
  const labelId = Platform.OS === 'android' && label ? id : undefined;
  return (
    <InputRow
      label={label}
      labelId={labelId}
      note={note}
      focused={focused}
      invalid={invalid}
      style={containerStyle}
      rowStyle={rowStyle}
    >
      {before}
      <TextInput
        aria-label={label || field.placeholder}
        aria-required={label?.includes('*') || undefined}
        aria-invalid={invalid || undefined}
        accessibilityHint={invalid ? invalidHint : undefined}
        placeholderTextColor={Colors.HalboPlomoLabel}
        underlineColorAndroid="transparent"
        allowFontScaling={false}
        // An iPhone brings a field above the keyboard only if the field doesn't scroll. It grows with its text.
        scrollEnabled={!field.multiline}
        {...field}
        {...(labelId && { 'aria-label': undefined, accessibilityLabelledBy: labelId })}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.text, field.multiline && styles.lines, style]}
      />
      {after}
    </InputRow>
  );
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    minHeight: 50,
    paddingVertical: 10,
    paddingHorizontal: 6,
    // Smaller letters make phone browsers zoom in on the field.
    fontSize: 16,
    fontFamily: Fonts.BOOK,
    color: Colors.HalboAzul,
    textAlignVertical: 'center',
    // The row around it shows the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  lines: { minHeight: 130, textAlignVertical: 'top' },
});
