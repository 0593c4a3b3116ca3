import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import { greyed, tones } from '@/ui/theme/tones';

const kinds = {
  primary: { fill: Colors.HalboCeleste, border: Colors.HalboCeleste, text: Colors.HalboBlanco },
  secondary: { fill: Colors.HalboBlanco, border: Colors.HalboCeleste, text: Colors.HalboCeleste },
  link: { fill: 'transparent', border: 'transparent', text: Colors.HalboCelesteAlto },
  danger: { fill: 'transparent', border: 'transparent', text: tones.danger.text },
};

type Props = {
  text: string;
  /** What a screen reader says where the text alone doesn't tell enough. */
  label?: string;
  kind?: keyof typeof kinds;
  icon?: DrawingName;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A button as wide as its text: for cards, rows and links. `HalboButton` is the wide one of a page. */
export function CardButton({ text, label, kind = 'primary', icon, onPress, disabled, style }: Props) {
  const look = disabled ? greyed : kinds[kind];
  const boxed = kind === 'primary' || kind === 'secondary';
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.button,
        boxed && [styles.boxed, { backgroundColor: look.fill, borderColor: look.border }],
        style,
        pressed && styles.pressed,
      ]}
    >
      {icon && <Drawing name={icon} width={20} height={20} color={look.text} />}
      <Txt variant="small" bold center style={{ color: look.text }}>
        {text}
      </Txt>
    </Pressable>
  );
}

type IconProps = {
  icon: DrawingName;
  label: string;
  onPress: () => void;
  color?: string /** White on a disc of its colour. */;
  filled?: boolean;
  disabled?: boolean;
};

export const IconButton = ({ icon, label, onPress, color = Colors.HalboCeleste, filled, disabled }: IconProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={({ pressed }) => [
      styles.icon,
      filled && { borderRadius: 22, backgroundColor: color },
      (pressed || disabled) && styles.pressed,
    ]}
  >
    <Drawing name={icon} width={24} height={24} color={filled ? Colors.HalboBlanco : color} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 4,
  },
  boxed: { paddingHorizontal: 16, paddingVertical: 4, borderWidth: 1, borderRadius: rounded },
  icon: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  pressed: { opacity: 0.5 },
});
