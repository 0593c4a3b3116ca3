import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RequiredFieldsModal } from '@/ui/dialogs/RequiredFieldsModal';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter } from '@/ui/theme/styles';
import { PageScroll } from './PageScroll';

type Props = {
  /** Stands in the middle while there is room, as on pages without a header. */
  centred?: boolean;
  /** The messages of fields that still lack something. */
  missing?: string[];
  onMissingSeen?: () => void;
  /** The spinner and the failure of what the page sends. */
  status?: ReactNode;
  children: ReactNode;
};

/** A page with a form. It scrolls, so that neither field nor button is ever covered. */
export function FormPage({ centred, missing = [], onMissingSeen, status, children }: Props) {
  return (
    <PageScroll style={styles.page} contentContainerStyle={[styles.content, centred && styles.centred]}>
      {children}
      {status}
      <RequiredFieldsModal
        isVisible={missing.length > 0}
        title="Campos requeridos"
        items={missing}
        onClose={onMissingSeen}
      />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.HalboBackground },
  content: { flexGrow: 1, gap, padding: gutter },
  centred: { justifyContent: 'center' },
});
