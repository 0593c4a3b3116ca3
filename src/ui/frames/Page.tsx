import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { PageTitle } from '@/ui/text/headings';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter } from '@/ui/theme/styles';
import { PageScroll } from './PageScroll';

type Props = {
  title?: string;
  subtitle?: string | null;
  /** False where the content scrolls by itself (a `List`, `Tabs`, a map): it then fills the page, edge to edge. */
  scroll?: boolean;
  /** Stays in sight below the content: the buttons that lead on. */
  footer?: ReactNode;
  onRefresh?: () => void;
  refreshing?: boolean;
  children?: ReactNode;
};

/** The body of a screen. The frame around it keeps it clear of notch, home bar and keyboard. */
export function Page({ title, subtitle, scroll = true, footer, onRefresh, refreshing = false, children }: Props) {
  const heading = !!title && <PageTitle title={title} subtitle={subtitle} />;
  return (
    <View style={styles.page}>
      {scroll ? (
        <PageScroll
          // Focusable, so that a page of mere text can be scrolled by keyboard.
          tabIndex={0}
          contentContainerStyle={styles.content}
          refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        >
          {heading}
          {children}
        </PageScroll>
      ) : (
        <>
          {heading && <View style={styles.heading}>{heading}</View>}
          {children}
        </>
      )}
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { flexGrow: 1, gap, padding: gutter },
  heading: { paddingHorizontal: gutter, paddingTop: gutter, paddingBottom: gap },
  footer: {
    gap: 8,
    paddingHorizontal: gutter,
    paddingVertical: gap,
    borderTopWidth: 1,
    borderColor: Colors.HalboGrey2,
    backgroundColor: Colors.HalboBlanco,
  },
});
