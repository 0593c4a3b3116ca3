import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { RequiredFieldsModal } from '@/ui/dialogs/RequiredFieldsModal';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

type Props = {
  /** Stands in the middle while there is room, as on pages without a header. */
  centred?: boolean;
  loading?: boolean;
  /** The messages of fields that still lack something. */
  missing?: string[];
  onMissingSeen?: () => void;
  /** What the servers said instead of a success. */
  message?: string | null;
  messageTitle?: string;
  onMessageSeen?: () => void;
  children: ReactNode;
};

/** A page with a form. It scrolls, and makes room for the keyboard, so that neither field nor button is ever covered. */
export function FormPage({
  centred,
  loading,
  missing = [],
  onMissingSeen,
  message,
  messageTitle = 'Halbo',
  onMessageSeen,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        { paddingTop: (centred ? top : 0) + 16, paddingBottom: bottom + 24 },
        centred && styles.centred,
      ]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {children}
      <HalboSpinner visible={loading} />
      <RequiredFieldsModal
        isVisible={missing.length > 0}
        title="Campos requeridos"
        items={missing}
        onClose={onMissingSeen}
      />
      <ModalHalboWarning
        isVisible={!!message}
        title={messageTitle}
        subtitle={message}
        buttonName2="Aceptar"
        onButton2Click={onMessageSeen}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 0.0425 * W },
  centred: { justifyContent: 'center' },
});
