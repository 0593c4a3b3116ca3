import {
  ActivityIndicator,
  type ColorValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import { IconCustom } from './IconCustom';

type Props = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  /** "buttonDisabled", "buttonTeraphy", "buttonValue", "buttonEditCite" and "buttonDeleteCite" have a look of their own. */
  type?: string;
  textButton?: string | null;
  /** The amount beside the label of a "buttonValue". */
  total?: string;
  /** Takes no presses; all but "buttonDisabled" and "buttonTeraphy" show that they are busy. */
  disabled?: boolean;
  styleButton?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  colorLoader?: ColorValue;
  hasIcon?: boolean;
};

/** The button as wide as its place. A label without a colour of its own takes one that reads on the button's fill. */
export function ButtonCustomHalbo({
  type,
  textButton,
  total,
  disabled = false,
  styleButton,
  styleText,
  colorLoader,
  hasIcon,
  ...rest
}: Props) {
  const deletes = type === 'buttonDeleteCite';
  const busy = disabled && type !== 'buttonDisabled' && type !== 'buttonTeraphy';
  const fill = StyleSheet.flatten(styleButton)?.backgroundColor ?? (deletes ? 'transparent' : Colors.HalboCeleste);
  const ownColor = StyleSheet.flatten(styleText)?.color;
  const color = ownColor ?? (fill === Colors.HalboCeleste ? Colors.HalboBlanco : Colors.HalboAzul);
  const label = (text?: string | null) => (
    <HalboText
      text={text ?? ''}
      textType={deletes ? HalboTextType.BOOK : HalboTextType.MEDIUM}
      textStyle={[styles.label, { color }, styleText]}
    />
  );
  return (
    <Pressable
      role="button"
      {...rest}
      aria-busy={busy}
      disabled={disabled}
      style={({ pressed }) => [styles.button, { backgroundColor: fill }, styleButton, pressed && styles.pressed]}
    >
      <View style={[styles.content, busy && styles.hidden]}>
        {type === 'buttonEditCite' && <Drawing name="EditCite" width={18} height={18} color={color as string} />}
        {type === 'buttonValue' ? (
          <>
            <View style={styles.half}>{label(textButton)}</View>
            <View style={styles.divider} />
            <View style={styles.half}>{label(total)}</View>
          </>
        ) : (
          label(textButton)
        )}
        {type === 'buttonTeraphy' && hasIcon && <IconCustom name="paso" size={15} color={Colors.HalbocolorVerde} />}
      </View>
      {busy && (
        <View aria-hidden style={styles.busy}>
          <ActivityIndicator size="small" color={colorLoader ?? color} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    width: '100%',
    minHeight: 50,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: rounded,
  },
  pressed: { opacity: 0.5 },
  content: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8 },
  label: { fontSize: 16, textAlign: 'center' },
  half: { flex: 1 },
  divider: { alignSelf: 'stretch', width: 1, minHeight: 28, backgroundColor: Colors.HalboBlanco },
  // The words keep their place, so that a busy button keeps its size.
  hidden: { opacity: 0 },
  busy: { position: 'absolute', inset: 0, justifyContent: 'center', alignItems: 'center' },
});
