import { Pressable, StyleSheet } from 'react-native';
import { oneOf } from '@/ui/buttons/oneOf';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import { greyed } from '@/ui/theme/tones';

type Props = {
  slot: { horaInicio: string | null; horaFin: string | null; textoPorcentaje?: string | null };
  disabled?: boolean;
  selected?: boolean;
  onPress: () => void;
  /** In a list of its own there is room to say what the percentage is. */
  wide?: boolean;
};

/** An hour to take, with its discount. */
export function SlotTile({
  slot: { horaInicio, horaFin, textoPorcentaje },
  onPress,
  wide = false,
  disabled,
  selected,
}: Props) {
  const hours = [horaInicio, horaFin].join(wide ? '-' : ' - ');
  const label = (text: string, style: object) => (
    <HalboText text={text} textType={HalboTextType.MEDIUM} textStyle={styles.discount} style={[styles.label, style]} />
  );
  return (
    <Pressable
      role="button"
      aria-label={textoPorcentaje ? `${hours}, ${textoPorcentaje} de descuento` : hours}
      {...(selected !== undefined && oneOf(selected))}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        wide ? styles.wide : !!textoPorcentaje && styles.discounted,
        selected && styles.selected,
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      {!!textoPorcentaje && label(textoPorcentaje, styles.start)}
      <HalboText
        text={hours}
        textType={HalboTextType.MEDIUM}
        textStyle={[styles.hours, selected && { color: Colors.HalboBlanco }, disabled && { color: greyed.text }]}
      />
      {!!textoPorcentaje && wide && label('descuento', styles.end)}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    justifyContent: 'center',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 14,
    borderRadius: rounded,
    backgroundColor: Colors.HalboPurpleLight,
    overflow: 'hidden',
  },
  // Below the label, which would touch the hours in a narrow tile.
  discounted: { paddingTop: 20, paddingBottom: 8 },
  wide: { alignSelf: 'stretch', minHeight: 56 },
  selected: { backgroundColor: Colors.HalboCeleste },
  disabled: { backgroundColor: greyed.fill },
  pressed: { opacity: 0.5 },
  hours: { fontSize: 16, color: Colors.HalboPurpleInfoText },
  label: { position: 'absolute', paddingHorizontal: 6, paddingVertical: 1, backgroundColor: Colors.HalboDarkRed },
  start: { top: 0, left: 0, borderBottomRightRadius: rounded },
  end: { right: 0, bottom: 0, borderTopLeftRadius: rounded },
  discount: { fontSize: 12, color: Colors.HalboBlanco },
});
