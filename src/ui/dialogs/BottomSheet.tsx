import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dialog } from '@/ui/dialogs/Dialog';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';

type Props = Omit<ComponentProps<typeof Dialog>, 'backdropStyle' | 'cardStyle' | 'onBack' | 'onBackdrop'> & {
  onClose: () => void;
  /** Closes with "Cancelar" below the rest; without it by the line at its top. */
  cancels?: boolean;
};

/** A dialog that rises from the lower edge. `buttons` may be a list of its own that scrolls. */
export function BottomSheet({ onClose, cancels = false, titleStyle, icon, buttons, ...dialog }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog
      list
      {...dialog}
      titleStyle={[styles.title, titleStyle]}
      onBack={onClose}
      onBackdrop={onClose}
      backdropStyle={styles.backdrop}
      cardStyle={[styles.sheet, { paddingBottom: bottom + 16 }]}
      icon={
        cancels ? (
          icon
        ) : (
          <View style={styles.top}>
            <Pressable role="button" aria-label="Cerrar" onPress={onClose} style={styles.grip}>
              <View style={styles.line} />
            </Pressable>
            {icon}
          </View>
        )
      }
      buttons={
        <>
          {buttons}
          {cancels && (
            <HalboText
              role="button"
              text="Cancelar"
              textType={HalboTextType.MEDIUM}
              color={Colors.HalboCeleste}
              textStyle={styles.cancel}
              style={styles.end}
              onPress={onClose}
            />
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end', paddingHorizontal: 0, paddingBottom: 0 },
  sheet: { borderRadius: 0, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  title: { fontSize: 18 },
  top: { alignItems: 'center', gap: 8 },
  grip: { alignItems: 'center', justifyContent: 'center', width: 88, height: 44, marginVertical: -14 },
  line: { width: 48, height: 5, borderRadius: 3, backgroundColor: Colors.HalboGrey3 },
  end: { alignSelf: 'flex-end', marginTop: 12 },
  cancel: { fontSize: 16 },
});
