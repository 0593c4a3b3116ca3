import { Drawing } from '@/ui/drawings/Drawing';
import { Fonts } from '@/ui/theme/fonts';
import { type HalboTextInputProps, named } from './HalboTextInput';
import { TextField } from './TextField';

const glass = <Drawing name="Search" width={24} height={24} />;

/** Filters a list while somebody types. */
export const HalboTextInputSearch = ({ hasIcon, renderIcon = glass, style, ...props }: HalboTextInputProps) => (
  <TextField {...named(props)} before={hasIcon && renderIcon} style={[{ fontFamily: Fonts.MEDIUM }, style]} />
);
