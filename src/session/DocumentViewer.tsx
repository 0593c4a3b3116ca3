import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CardButton } from '@/ui/buttons/CardButton';
import { Row } from '@/ui/frames/Row';
import { Layer } from '@/ui/layers/Layer';
import { Colors } from '@/ui/theme/colors';
import { gutter } from '@/ui/theme/styles';
import { useHiddenFromRecording } from './tracking';

type Props = { onClose: () => void; onShare: () => void; children: ReactNode };

/** A document over the whole window, where the phone has no viewer of its own to open. */
export function DocumentViewer({ onClose, onShare, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  useHiddenFromRecording();
  return (
    <Layer level="dialog" onBack={onClose} animated>
      <View
        role="dialog"
        aria-modal
        aria-label="Documento"
        style={[styles.viewer, { paddingTop: top, paddingBottom: bottom }]}
      >
        <Row justify="space-between" style={styles.bar}>
          <CardButton text="Cerrar" onPress={onClose} />
          <CardButton kind="secondary" text="Compartir" onPress={onShare} />
        </Row>
        {children}
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: Colors.HalboBackground },
  bar: { paddingHorizontal: gutter, paddingVertical: 8 },
});
