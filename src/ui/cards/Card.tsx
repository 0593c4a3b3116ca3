import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { greyed as greyedLook, type Tone, tones } from '@/ui/theme/tones';

type Props = ViewProps & {
  /** Makes the whole card a button, which then holds no other button. */
  onPress?: () => void;
  /** What a screen reader calls it. Without `onPress` the card is an article of this name. */
  label?: string;
  selected?: boolean;
  greyed?: boolean;
  disabled?: boolean;
  /** A flat, tinted card: a notice inside a page. */
  tone?: Tone;
};

/** The white box that holds one record. Its children stand below each other. */
export function Card({ onPress, label, selected, greyed, disabled, tone, style, ...view }: Props) {
  const look = [
    styles.card,
    tone ? { backgroundColor: tones[tone].fill } : sharedStyles.shadow,
    selected && styles.selected,
    greyed && styles.greyed,
    style,
  ];
  if (!onPress) return <View role={label ? 'article' : undefined} aria-label={label} {...view} style={look} />;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...view}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: rounded },
  selected: { borderColor: Colors.HalboCeleste, backgroundColor: Colors.HalboCelesteButton },
  greyed: { borderColor: greyedLook.border, backgroundColor: Colors.HalboHeader, boxShadow: 'none' },
  pressed: { opacity: 0.5 },
});
