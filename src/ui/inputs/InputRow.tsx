import { createContext, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';

/** True around a field of a form that has failed its check. */
export const InvalidField = createContext(false);

/** Said of such a field where `aria-invalid` isn't: by a phone's screen reader, and of a button. */
export const invalidHint = 'Revisa este campo';
export const invalidLook = {
  borderColor: Colors.HalboDanger,
  backgroundColor: Colors.HalboBackgroundFlashDangerMessage,
} as const;

type Props = {
  label?: string;
  /** Leaves the label to screen readers, for a field that refers to it. */
  labelId?: string;
  labelType?: HalboTextType;
  labelStyle?: StyleProp<TextStyle>;
  /** A small remark at the other end of the label's line. */
  note?: string;
  focused?: boolean;
  /** It has failed its form's check. Within a `FormField` that is known without being told. */
  invalid?: boolean;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The grey row under all inputs and pickers, with its label above. It turns white under the keyboard. */
export function InputRow({
  label,
  labelId,
  labelType = HalboTextType.MEDIUM,
  labelStyle,
  note,
  focused = false,
  invalid,
  style = styles.field,
  rowStyle,
  children,
}: Props) {
  return (
    <View style={style}>
      {!!(label || note) && (
        // Other fields say their label themselves.
        <View aria-hidden={!labelId} style={styles.labels}>
          <HalboText nativeID={labelId} text={label} textType={labelType} textStyle={[styles.label, labelStyle]} />
          {!!note && <HalboText text={note} textType={HalboTextType.BOOK} textStyle={styles.note} />}
        </View>
      )}
      <View style={[styles.row, rowStyle, focused && styles.focused, invalid && styles.invalid]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 10 },
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 8,
  },
  label: { fontSize: 14, color: Colors.HalboAzul },
  note: { fontSize: 12, color: Colors.HalboPlomoTexto },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: Colors.InputBorderColor,
    borderRadius: rounded,
    backgroundColor: Colors.InputBackground,
  },
  invalid: invalidLook,
  focused: { borderColor: Colors.HalboCeleste, backgroundColor: Colors.HalboBlanco },
});
