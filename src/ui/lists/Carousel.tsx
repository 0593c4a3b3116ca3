import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { lessMotion } from '@/ui/layers/motion';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter } from '@/ui/theme/styles';
import { W } from '@/ui/theme/window';

type Props<T> = {
  /** What a screen reader calls the row. */
  label: string;
  items: readonly T[];
  keyOf: (item: T, index: number) => string | number;
  renderItem: (item: T, index: number) => ReactNode;
  /** Without one a single card fills the page, and of several the next one peeps in. */
  itemWidth?: number;
  dots?: boolean;
  /** The card to bring into view, whenever it changes. */
  scrollTo?: number;
};

/** A few cards in a row that scrolls sideways. It stands inside a page's margins and reaches out to its edges. */
export function Carousel<T>({ label, items, keyOf, renderItem, itemWidth, dots, scrollTo }: Props<T>) {
  const [current, setCurrent] = useState(0);
  const width = itemWidth ?? W - 2 * gutter - (items.length > 1 ? 28 : 0);
  const row = useRef<ScrollView>(null);
  useEffect(() => {
    if (!scrollTo) return;
    // A frame later, when cards that came with it have their place.
    const frame = requestAnimationFrame(() =>
      row.current?.scrollTo({ x: scrollTo * (width + gap), animated: !lessMotion() }),
    );
    return () => cancelAnimationFrame(frame);
  }, [scrollTo, width]);
  return (
    <View style={styles.frame}>
      <ScrollView
        ref={row}
        horizontal
        role="group"
        aria-label={label}
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width + gap}
        decelerationRate="fast"
        scrollEventThrottle={100}
        onScroll={
          dots ? ({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / (width + gap))) : undefined
        }
        contentContainerStyle={styles.row}
      >
        {items.map((item, index) => (
          <View key={keyOf(item, index)} style={{ width }}>
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      {dots && items.length > 1 && <Dots count={items.length} current={current} />}
    </View>
  );
}

/** Which of several pages is shown. */
export const Dots = ({ count, current }: { count: number; current: number }) => (
  <View aria-hidden style={styles.dots}>
    {[...Array(count).keys()].map((page) => (
      <View key={page} style={[styles.dot, page === current && styles.current]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  frame: { marginHorizontal: -gutter },
  // The cards' shadows need room below.
  row: { gap, paddingHorizontal: gutter, paddingTop: 2, paddingBottom: 10 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.DisabledIntroDot },
  current: { backgroundColor: Colors.HalboCeleste },
});
