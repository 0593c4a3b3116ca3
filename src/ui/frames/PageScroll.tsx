import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { ScrollHint } from '@/ui/lists/ScrollHint';
import { noOutline } from '@/ui/theme/styles';

type Props = Pick<ScrollViewProps, 'style' | 'contentContainerStyle' | 'refreshControl' | 'tabIndex' | 'children'>;

/** What scrolls of a page, with an arrow while it goes on below. */
export const PageScroll = ({ style, ...scroll }: Props) => (
  <ScrollHint style={[styles.frame, style]}>
    {(scroller) => <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} {...scroll} {...scroller} />}
  </ScrollHint>
);

const styles = StyleSheet.create({ frame: { flex: 1 }, scroll: { ...noOutline } });
