import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { type Font, getFont } from '@/ui/theme/fonts';
import { type FieldProps, TextField } from './TextField';

export type HalboInputProps = FieldProps & {
  labelText?: string;
  /** A small note at the other end of the label's line. */
  labelSubtitleText?: string;
  hasNoLabel?: boolean;
  hasSVG?: boolean;
  renderSVG?: ReactNode;
  hasIcon?: boolean;
  renderIcon?: ReactNode;
  font?: Font;
  styleContainer?: StyleProp<ViewStyle>;
  styleContainerInput?: StyleProp<ViewStyle>;
  width?: StyleProp<TextStyle>;
  height?: StyleProp<TextStyle>;
  styles?: StyleProp<TextStyle>;
};

/** The labelled input of the newer forms; what it doesn't know itself goes to its text field. */
export function HalboInput({
  labelText = '',
  labelSubtitleText,
  hasNoLabel = false,
  hasSVG = false,
  renderSVG,
  hasIcon = false,
  renderIcon,
  font = 'book',
  styleContainer,
  styleContainerInput,
  width,
  height,
  styles,
  ...field
}: HalboInputProps) {
  return (
    <TextField
      aria-label={labelText || field.placeholder}
      {...field}
      label={hasNoLabel ? '' : labelText}
      note={hasNoLabel ? '' : labelSubtitleText}
      before={hasSVG && renderSVG}
      after={hasIcon && renderIcon}
      containerStyle={styleContainer}
      rowStyle={styleContainerInput}
      style={[{ color: Colors.InputTextColor, fontFamily: getFont(font) }, width, height, styles]}
    />
  );
}
