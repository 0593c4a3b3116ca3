import { StyleSheet, Text, type TextProps } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import { type Tone, tones } from '@/ui/theme/tones';
import { type TextVariant, typeScale } from '@/ui/theme/typography';

type Props = TextProps & {
  variant?: TextVariant;
  /** From "subtitle" up a text is bold by itself. */
  bold?: boolean;
  /** Navy without one; "neutral" for secondary lines, "inverse" on a dark ground. */
  tone?: Tone | 'inverse';
  center?: boolean;
};

const colorOf = (tone: Props['tone']) =>
  tone === 'inverse' ? Colors.HalboBlanco : tone ? tones[tone].text : Colors.HalboAzul;

/** A text in the type scale. */
export function Txt({ variant = 'body', bold, tone, center, style, ...text }: Props) {
  const isBold = bold ?? typeScale[variant].fontSize > typeScale.body.fontSize;
  return (
    <Text
      allowFontScaling={false}
      {...text}
      style={[
        sizes[variant],
        styles.text,
        isBold && styles.bold,
        center && styles.center,
        { color: colorOf(tone) },
        style,
      ]}
    />
  );
}

/** Bold words inside a `Txt`, in its size and colour. */
export const Bold = ({ style, ...text }: TextProps) => <Text {...text} style={[styles.bold, style]} />;

const sizes = StyleSheet.create(typeScale);
const styles = StyleSheet.create({
  text: { flexShrink: 1, fontFamily: Fonts.BOOK },
  bold: { fontFamily: Fonts.MEDIUM },
  center: { textAlign: 'center' },
});
