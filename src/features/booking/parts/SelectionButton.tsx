import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeWords } from '@/core/texts';
import { Drawing } from '@/ui/drawings/Drawing';
import { invalidHint, invalidLook } from '@/ui/inputs/InputRow';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';

type Props = {
  label: string;
  /** What has been chosen, or the invitation to choose. */
  placeholder: string;
  onPress: () => void;
  disabled?: boolean;
  invalid?: boolean;
};

const remembered = ['Ciudad*', 'Central médica*'];

/** A field of a booking's form that opens a list. */
export default function SelectionButton({ label, placeholder, onPress, disabled = false, invalid }: Props) {
  const text = capitalizeWords(placeholder);
  const vacant = placeholder === 'Elegir especialidad';
  return (
    <View style={styles.field}>
      <Pressable
        role="button"
        aria-label={`${label}: ${text}${invalid ? `. ${invalidHint}` : ''}`}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <Txt variant="small" bold tone="neutral">
          {label}
        </Txt>
        <View
          style={[
            styles.box,
            disabled && styles.disabled,
            (vacant || !placeholder) && styles.vacant,
            invalid && invalidLook,
          ]}
        >
          <Txt bold={placeholder !== 'Ninguno'} tone={vacant || disabled || invalid ? 'neutral' : 'info'}>
            {text}
          </Txt>
          <Drawing
            name="RightArrowIcon"
            width={16}
            height={15}
            color={disabled ? Colors.HalboGray : Colors.HalboCeleste}
          />
        </View>
      </Pressable>
      {remembered.includes(label) && (
        <Txt variant="caption" tone="neutral">
          Seleccionada en base a tus agendamientos anteriores
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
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
});
