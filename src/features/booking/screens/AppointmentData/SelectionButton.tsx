import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeWords } from '@/core/texts';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';

type Props = {
  label: string;
  /** What has been chosen, or the invitation to choose. */
  placeholder: string;
  onPress: () => void;
  disabled?: boolean;
};

const remembered = ['Ciudad*', 'Central médica*'];

/** A field of a booking's form that opens a list. */
export default function SelectionButton({ label, placeholder, onPress, disabled = false }: Props) {
  const text = capitalizeWords(placeholder);
  const vacant = placeholder === 'Elegir especialidad';
  return (
    <View style={styles.field}>
      <Pressable
        role="button"
        aria-label={`${label}: ${text}`}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <HalboText
          text={label}
          textType={HalboTextType.MEDIUM}
          color={Colors.HalboPlomoLabel}
          textStyle={styles.label}
        />
        <View style={[styles.box, disabled && styles.disabled, (vacant || !placeholder) && styles.vacant]}>
          <HalboText
            text={text}
            numberLines={1}
            textType={placeholder === 'Ninguno' ? HalboTextType.BOOK : HalboTextType.MEDIUM}
            color={vacant ? Colors.HalboPlomoLabel : disabled ? Colors.InputTextColor : Colors.HalboCeleste}
            textStyle={styles.text}
          />
          <Drawing
            name="RightArrowIcon"
            width={16}
            height={15}
            color={disabled ? Colors.HalboGray : Colors.HalboCeleste}
          />
        </View>
      </Pressable>
      {remembered.includes(label) && (
        <HalboText
          text="Seleccionada en base a tus agendamientos anteriores"
          textType={HalboTextType.BOOK}
          color={Colors.HalboPlomoLabel}
          textStyle={styles.note}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { fontSize: 14 },
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: Colors.HalboCeleste,
    borderRadius: rounded,
    backgroundColor: Colors.HalboBlanco,
  },
  disabled: { borderColor: '#A0A0A0', backgroundColor: Colors.HalboGrey2 },
  vacant: { borderColor: Colors.HalboGray },
  pressed: { opacity: 0.5 },
  text: { fontSize: 16 },
  note: { fontSize: 12 },
});
