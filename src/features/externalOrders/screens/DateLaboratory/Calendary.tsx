import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { weekdays } from '@/core/dates';
import { capitalizeSentence } from '@/core/texts';
import { IconButton } from '@/ui/buttons/CardButton';
import { oneOf } from '@/ui/buttons/oneOf';
import { Drawing } from '@/ui/drawings/Drawing';
import { Row } from '@/ui/frames/Row';
import { move } from '@/ui/layers/motion';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { type DayRange, turnPage, weeksAround } from './calendar';

type Props = { range: DayRange; day: Dayjs; onDayPress: (day: Dayjs) => void };

const white = Colors.HalboBlanco;
const swipe = 40;

/** A week that opens to its month. Turning a page leaves the chosen day as it is. */
export function Calendary({ range, day, onDayPress }: Props) {
  const [open, setOpen] = useState(false);
  const [shown, setShown] = useState(day);
  const [arrow] = useState(() => new Animated.Value(0));
  useEffect(() => move(arrow, open ? 1 : 0, 300), [arrow, open]);

  const unit = open ? 'month' : 'week';
  const [before, after] = [turnPage(shown, unit, -1, range), turnPage(shown, unit, 1, range)];
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > swipe / 2 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => setShown((dx > 0 ? before : after) ?? shown),
  });
  const toggle = () => {
    if (open && day.isSame(shown, 'month')) setShown(day);
    setOpen(!open);
  };

  return (
    <View>
      <Row justify="space-between">
        <IconButton
          icon="LeftArrowIcon"
          label={open ? 'Mes anterior' : 'Semana anterior'}
          color={white}
          disabled={!before}
          onPress={() => before && setShown(before)}
        />
        <Txt role="heading" aria-level={1} variant="subtitle" tone="inverse">
          {capitalizeSentence(shown.format('MMMM YYYY'))}
        </Txt>
        <IconButton
          icon="RightArrowIcon"
          label={open ? 'Mes siguiente' : 'Semana siguiente'}
          color={white}
          disabled={!after}
          onPress={() => after && setShown(after)}
        />
      </Row>
      <Row aria-hidden gap={0}>
        {weekdays.map((name) => (
          <Txt key={name} variant="small" tone="inverse" center style={styles.column}>
            {name.charAt(0).toUpperCase()}
          </Txt>
        ))}
      </Row>
      <View role="group" aria-label="Fecha de la visita" {...panHandlers} style={styles.days}>
        {weeksAround(shown, unit)
          .flat()
          .map((one) =>
            open && !one.isSame(shown, 'month') ? (
              <View key={one.valueOf()} style={styles.column} />
            ) : (
              <Day
                key={one.valueOf()}
                day={one}
                chosen={one.isSame(day, 'day')}
                disabled={one.isBefore(range.first) || one.isAfter(range.last)}
                onPress={() => {
                  setShown(one);
                  setOpen(false); // on a small phone the month hides the day's hours
                  onDayPress(one);
                }}
              />
            ),
          )}
      </View>
      <Pressable role="button" aria-expanded={open} onPress={toggle} style={styles.toggle}>
        <Txt variant="small" tone="inverse">
          {open ? 'Ver la semana' : 'Ver todo el mes'}
        </Txt>
        <Animated.View
          style={{
            transform: [{ rotate: arrow.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }) }],
          }}
        >
          <Drawing name="IconDown" width={16} height={9} color={white} />
        </Animated.View>
      </Pressable>
    </View>
  );
}

type DayProps = { day: Dayjs; chosen: boolean; disabled: boolean; onPress: () => void };
const Day = ({ day, chosen, disabled, onPress }: DayProps) => (
  <Pressable
    {...oneOf(chosen)}
    aria-label={day.format('dddd D [de] MMMM')}
    disabled={disabled}
    onPress={onPress}
    style={[styles.column, styles.day]}
  >
    <View style={[styles.circle, chosen && styles.chosen, disabled && styles.disabled]}>
      <Txt bold={!disabled} tone={chosen ? undefined : 'inverse'}>
        {day.date()}
      </Txt>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', userSelect: 'none' },
  column: { width: '14.28%' },
  day: { alignItems: 'center', justifyContent: 'center', height: 44 },
  circle: { alignItems: 'center', justifyContent: 'center', width: 38, height: 38, borderRadius: 19 },
  chosen: { backgroundColor: white },
  disabled: { opacity: 0.45 },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
});
