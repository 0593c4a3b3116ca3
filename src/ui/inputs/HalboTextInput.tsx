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

/** What these inputs call by names of their own, under the names of the text field. */
export const named = ({
  value,
  text = value,
  type = 'default',
  handleFocus,
  handleBlur,
  mainContainerStyle,
  ...field
}: Omit<HalboTextInputProps, 'hasIcon' | 'renderIcon' | 'style'>) =>
  ({
    autoCapitalize: 'none',
    returnKeyType: 'done',
    ...field,
    value: text,
    keyboardType: type,
    onFocus: handleFocus,
    onBlur: handleBlur,
    containerStyle: mainContainerStyle,
  }) as const;

/** The labelled input of the account's forms. */
export const HalboTextInput = ({ hasIcon, renderIcon, style, ...props }: HalboTextInputProps) => (
  <TextField {...named(props)} after={hasIcon && renderIcon} style={[style, { fontFamily: Fonts.BOOK }]} />
);
