import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { ScrollHint } from '@/ui/lists/ScrollHint';
import { noOutline } from '@/ui/theme/styles';

type Props = Pick<ScrollViewProps, 'style' | 'contentContainerStyle' | 'refreshControl' | 'tabIndex' | 'children'> & {
  /** The arrow then sits on the footer's edge, where it covers less of the page. */
  aboveFooter?: boolean;
};

/** What scrolls of a page, with an arrow while it goes on below. */
export const PageScroll = ({ aboveFooter, style, ...scroll }: Props) => (
  <ScrollHint style={[styles.frame, aboveFooter && styles.raised, style]} bottom={aboveFooter ? -9 : 4}>
    {(listeners) => <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} {...scroll} {...listeners} />}
  </ScrollHint>
);

const styles = StyleSheet.create({ frame: { flex: 1 }, raised: { zIndex: 1 }, scroll: { ...noOutline } });
