import type { ReactNode } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { IconCustom } from '@/ui/buttons/IconCustom';
import { invalidHint, invalidLook } from '@/ui/inputs/InputRow';
import { Colors } from '@/ui/theme/colors';

type Props = {
  type: 'checked' | 'radio';
  checked?: boolean;
  /** What is chosen here, for screen readers. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A box that has to be ticked, after its form was sent without. */
  invalid?: boolean;
  backgroundColor?: ColorValue;
  borderColorCheked?: ColorValue;
  colorBackgroundCheked?: ColorValue;
  backgroundDisabled?: ColorValue;
  /** Stands beside the mark and can be pressed with it. */
  children?: ReactNode;
};

/** A check box or a radio button. */
export function CheckedHalbo({
  type,
  checked = false,
  label,
  onPress,
  disabled = false,
  invalid = false,
  backgroundColor,
  borderColorCheked = Colors.InputTextColor2,
  colorBackgroundCheked = 'transparent',
  backgroundDisabled,
  children,
}: Props) {
  const box = backgroundColor ?? Colors.colorSuccess;
  const ring = backgroundColor ?? Colors.HalboAzul;
  return (
    <Pressable
      role={type === 'radio' ? 'radio' : 'checkbox'}
      aria-checked={checked}
      aria-label={label}
      aria-invalid={invalid || undefined}
      accessibilityHint={invalid ? invalidHint : undefined}
      disabled={disabled}
      onPress={onPress}
      style={styles.touchable}
    >
      {type === 'radio' ? (
        <View
          style={[
            styles.mark,
            styles.ring,
            checked
              ? { borderColor: ring, backgroundColor: Colors.HalboBlanco }
              : backgroundDisabled
                ? { borderColor: 'transparent', backgroundColor: backgroundDisabled }
                : { borderColor: Colors.InputTextColor2 },
          ]}
        >
          {checked && <View style={[styles.dot, { backgroundColor: ring }]} />}
        </View>
      ) : (
        <View
          style={[
            styles.mark,
            styles.box,
            checked
              ? { borderColor: box, backgroundColor: box }
              : { borderColor: borderColorCheked, backgroundColor: colorBackgroundCheked },
            invalid && invalidLook,
          ]}
        >
          {checked && <IconCustom name="paso" size={15} color={Colors.HalboBlanco} />}
        </View>
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As large as a finger, without taking more room than the mark.
  touchable: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: -10, padding: 10 },
  mark: { justifyContent: 'center', alignItems: 'center' },
  box: { width: 24, height: 24, borderWidth: 1.5, borderRadius: 5 },
  ring: { width: 22, height: 22, borderWidth: 2, borderRadius: 11 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
