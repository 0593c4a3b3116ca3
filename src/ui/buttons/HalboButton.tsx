import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { gutter, rounded } from '@/ui/theme/styles';
import { greyed as greyedLook } from '@/ui/theme/tones';
import { W } from '@/ui/theme/window';

export const HalboButtonType = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERCIARY: 'terciary',
  PRIMARYIA: 'primaryIA',
  TERCIARYIA: 'terciaryIA',
} as const;
export type HalboButtonType = (typeof HalboButtonType)[keyof typeof HalboButtonType];

const variants: Record<HalboButtonType, { fill: string; border: string; text: HalboTextType }> = {
  primary: { fill: Colors.HalboCeleste, border: Colors.HalboCeleste, text: HalboTextType.BUTTON },
  secondary: { fill: Colors.HalboBlanco, border: Colors.HalboCeleste, text: HalboTextType.BUTTON_SECONDARY },
  terciary: { fill: Colors.HalboBlanco, border: 'transparent', text: HalboTextType.BUTTON_SECONDARY },
  primaryIA: { fill: Colors.HalboPurpleDark, border: Colors.HalboPurpleDark, text: HalboTextType.BUTTON_IA_PRIMARY },
  terciaryIA: { fill: Colors.HalboBlanco, border: 'transparent', text: HalboTextType.BUTTON_IA },
};

type Props = {
  buttonType?: HalboButtonType;
  text?: string;
  /** What a screen reader says where the text alone doesn't tell enough. */
  label?: string;
  handleButtonClick?: () => void;
  /** Ignores presses, without changing the look. */
  showLoading?: boolean;
  disabled?: boolean;
  /** Looks unusable. Unless it is `disabled` too, it can be pressed to hear why. */
  greyed?: boolean;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  customWidth?: number;
  customHeight?: number;
  icon?: ReactNode;
};

export function HalboButton({
  buttonType = HalboButtonType.PRIMARY,
  text = '',
  label,
  handleButtonClick,
  showLoading = false,
  disabled = false,
  greyed,
  style,
  innerStyle,
  styleText,
  textStyle,
  customWidth,
  customHeight,
  icon,
}: Props) {
  const { fill, border, text: textType } = variants[buttonType];
  return (
    <View style={[styles.frame, style]}>
      <Pressable
        role="button"
        aria-label={label}
        aria-busy={showLoading}
        disabled={disabled}
        onPress={() => showLoading || handleButtonClick?.()}
        style={({ pressed }) => [
          styles.box,
          { backgroundColor: fill, borderColor: border },
          !!customWidth && { width: customWidth },
          !!customHeight && { minHeight: Math.max(customHeight, 44) },
          greyed && styles.greyed,
          innerStyle,
          pressed && styles.pressed,
        ]}
      >
        <HalboText text={text} textType={textType} textStyle={[greyed && styles.greyedText, styleText, textStyle]} />
        {icon && <View style={styles.icon}>{icon}</View>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  box: {
    justifyContent: 'center',
    width: W - 2 * gutter,
    maxWidth: '100%',
    minHeight: 52,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: rounded,
  },
  greyed: { backgroundColor: greyedLook.fill, borderColor: greyedLook.border },
  greyedText: { color: greyedLook.text },
  pressed: { opacity: 0.5 },
  icon: { marginLeft: 8 },
});
