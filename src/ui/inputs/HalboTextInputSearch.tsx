import { Drawing } from '@/ui/drawings/Drawing';
import { Fonts } from '@/ui/theme/fonts';
import type { HalboTextInputProps } from './HalboTextInput';
import { TextField } from './TextField';

/** Filters a list while somebody types. */
export function HalboTextInputSearch({
  value,
  text = value,
  type = 'default',
  hasIcon = false,
  renderIcon = <Drawing name="Search" width={24} height={24} />,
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
      {...field}
      value={text}
      keyboardType={type}
      before={hasIcon && renderIcon}
      onFocus={handleFocus}
      onBlur={handleBlur}
      containerStyle={mainContainerStyle}
      style={[{ fontFamily: Fonts.MEDIUM }, style]}
    />
  );
}
