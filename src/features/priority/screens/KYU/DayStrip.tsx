import { FlatList, StyleSheet } from 'react-native';
import { today, writeDay } from '@/core/dates';
import { oneOf } from '@/ui/buttons/oneOf';
import { Card } from '@/ui/cards/Card';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gutter } from '@/ui/theme/styles';

type Props = { days: string[]; selected: string; onSelect: (day: string) => void };

const titleOf = (day: string) => ['Hoy', 'Mañana'].find((_, ahead) => writeDay(today().add(ahead, 'day')) === day);

export const DayStrip = ({ days, selected, onSelect }: Props) => (
  <FlatList
    horizontal
    data={days}
    extraData={selected}
    keyExtractor={(day) => day}
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.days}
    renderItem={({ item: day }) => {
      const chosen = day === selected;
      const tone = chosen ? 'inverse' : 'info';
      const title = titleOf(day);
      return (
        <Card {...oneOf(chosen)} onPress={() => onSelect(day)} style={[styles.day, chosen && styles.chosen]}>
          {title && (
            <Txt bold tone={tone}>
              {title}
            </Txt>
          )}
          <Txt bold={chosen} tone={tone}>
            {day}
          </Txt>
        </Card>
      );
    }}
  />
);

const styles = StyleSheet.create({
  strip: { marginHorizontal: -gutter },
  days: { gap: 8, paddingHorizontal: gutter, paddingBottom: 6 },
  day: { width: 124, height: 68, gap: 0, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderColor: Colors.HalboCeleste, backgroundColor: Colors.HalboCeleste },
});
