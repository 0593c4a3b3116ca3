import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Fonts } from '@/ui/theme/fonts';
import { type FieldProps, TextField } from './TextField';

export type HalboTextInputProps = Omit<FieldProps, 'keyboardType' | 'onFocus' | 'onBlur'> & {
  label?: string;
  /** The text shown; `value` says the same. */
  text?: string;
  type?: KeyboardTypeOptions;
  hasIcon?: boolean;
  renderIcon?: ReactNode;
  handleFocus?: () => void;
  handleBlur?: () => void;
  style?: StyleProp<TextStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
};

/** The labelled input of the account's forms. */
export function HalboTextInput({
  value,
  text = value,
  type = 'default',
  hasIcon = false,
  renderIcon,
  handleFocus,
  handleBlur,
  style,
  mainContainerStyle,
  ...field
}: HalboTextInputProps) {
  return (
    <TextField
      autoCapitalize="none"
      returnKeyType="done"
      numberOfLines={field.multiline ? 5 : 1}
      {...field}
      value={text}
      keyboardType={type}
      after={hasIcon && renderIcon}
      onFocus={handleFocus}
      onBlur={handleBlur}
      containerStyle={mainContainerStyle}
      style={[style, { fontFamily: Fonts.BOOK }]}
    />
  );
}
