import { type ColorValue, type StyleProp, Text, type TextProps, View, type ViewStyle } from 'react-native';
import { HalboTextType, TextTypeStyles } from './HalboText';

type Props = Omit<TextProps, 'style' | 'numberOfLines'> & {
  text?: string;
  textType?: HalboTextType;
  numberLines?: number;
  color?: ColorValue;
  textStyle?: TextProps['style'];
  style?: StyleProp<ViewStyle>;
};

const bare = { margin: 0, padding: 0 };

/** One paragraph whose children mix words with inline texts of the caller's. */
export function HalboTextParts({
  text,
  textType = HalboTextType.LIGHT,
  numberLines,
  color,
  allowFontScaling = false,
  textStyle,
  style,
  children,
  ...rest
}: Props) {
  return (
    <View style={[{ flexShrink: 1 }, style, bare]}>
      <Text
        {...rest}
        allowFontScaling={allowFontScaling}
        numberOfLines={numberLines || undefined}
        style={[TextTypeStyles[textType], color !== undefined && { color }, textStyle, bare]}
      >
        {children ?? text}{' '}
      </Text>
    </View>
  );
}
