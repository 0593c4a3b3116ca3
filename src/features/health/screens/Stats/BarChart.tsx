// biome-ignore-all lint/suspicious/noArrayIndexKey: a slot is known by its place
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/drawings/svg';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { typeScale } from '@/ui/theme/typography';
import { H, W } from '@/ui/theme/window';
import type { Statistics } from './statistics';

/**
 * About a quarter of the window, but at most 220: a window 800 high gives 192, and one 1000 high
 * gives 220 instead of 240.
 */
const height = Math.round(Math.min(220, 0.24 * H));
const { lineHeight } = typeScale.caption;

/** One bar a day. A screen reader reads the bars, and skips the axes. */
export function BarChart({ bars, labels, scale }: Statistics['chart']) {
  // The last value of the scale is the full height for guides and bars alike, so both are measured
  // by the same rule. The fallback avoids a division by undefined when the scale is empty.
  const top = scale.at(-1) ?? 1;
  // One horizontal stroke a value. The half point keeps a line of width 1 inside the drawing at
  // both ends: with a height of 192, the top value lies at 0.5, half of it at 96 and zero at
  // 191.5. The window's width is used as a length that surely spans the plot.
  const guides = scale.map((value) => `M0 ${(height - 1) * (1 - value / top) + 0.5}h${W}`).join('');
  return (
    <View style={styles.chart}>
      <View aria-hidden style={styles.values}>
        {scale.map((value) => (
          <Txt key={value} variant="caption">
            {value}
          </Txt>
        ))}
      </View>
      <View style={styles.plot}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <Svg width="100%" height={height}>
            <Path d={guides} stroke={Colors.HalboGrey3} strokeWidth={1} strokeDasharray={5} />
          </Svg>
        </View>
        {labels.map((label, index) => {
          // The labels set the number of slots. A week with three bars still has seven slots, and
          // the four empty ones keep their width but are not offered to a screen reader.
          const bar = bars[index];
          return (
            <View key={index} style={styles.day}>
              <View role={bar && 'img'} accessible={!!bar} aria-label={bar?.label} style={styles.slot}>
                {bar && (
                  <View
                    style={[
                      styles.bar,
                      bar.reached && styles.reached,
                      { height: (height * Math.max(0, bar.value)) / top },
                    ]}
                  />
                )}
              </View>
              {!!label && (
                <Txt aria-hidden variant="caption" center style={styles.label}>
                  {label}
                </Txt>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The values run from the bottom up, since the scale starts at zero. Their column is one caption
 * line taller than the plot and moved up by half a line, which puts the middle of each number on
 * its guide. A day label has a fixed width that may exceed its slot in a month; the blank labels
 * beside it leave the room.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 6, paddingTop: 16, paddingRight: 4 },
  values: {
    flexDirection: 'column-reverse',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    height: height + lineHeight,
    marginTop: -lineHeight / 2,
  },
  plot: { flex: 1, flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', gap: 4 },
  slot: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'flex-end', height },
  bar: { width: '70%', borderTopLeftRadius: 3, borderTopRightRadius: 3, backgroundColor: Colors.HalboCeleste },
  reached: { backgroundColor: Colors.HalboVerdeMedio },
  label: { width: 32 },
});
