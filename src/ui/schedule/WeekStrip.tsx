import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { months, weekdaysMin } from '@/core/dates';
import { capitalizeFirstWord, capitalizeSentence } from '@/core/texts';
import { oneOf } from '@/ui/buttons/oneOf';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import { monthOf, weekAfter, weekBefore, weekFrom, weekWith } from './week';

type Props = {
  today: Dayjs;
  day: Dayjs;
  onChoose: (day: Dayjs) => void;
  /** What the day is for: one of several therapies. */
  title?: string | null;
};

/** A week of days to choose from. Turning to another week leaves the chosen day as it is. */
export function WeekStrip({ today, day, onChoose, title }: Props) {
  const [first, setFirst] = useState(() => weekWith(day, today));
  const before = weekBefore(first, today);
  const month = capitalizeSentence(months[monthOf(first)]!);
  return (
    <View style={[styles.band, !!title && styles.curved]}>
      {!!title && (
        <HalboText
          role="heading"
          text={capitalizeSentence(title)}
          textType={HalboTextType.MEDIUM}
          textStyle={styles.name}
          style={styles.title}
        />
      )}
      <View style={styles.head}>
        <Turn
          name="Semana anterior"
          icon="LeftArrowIcon"
          disabled={!before}
          onPress={() => before && setFirst(before)}
        />
        <HalboText text={month} textType={HalboTextType.MEDIUM} textStyle={styles.month} />
        <Turn name="Semana siguiente" icon="RightArrowIcon" onPress={() => setFirst(weekAfter(first))} />
      </View>
      <View role="group" aria-label="Fecha de la cita" style={styles.week}>
        {weekFrom(first).map((one) => {
          const chosen = one.isSame(day, 'day');
          const isToday = one.isSame(today, 'day');
          const ink = chosen ? Colors.HalboBlanco : Colors.HalboTextBlack;
          return (
            <Pressable
              key={one.valueOf()}
              {...oneOf(chosen)}
              aria-label={`${isToday ? 'Hoy, ' : ''}${one.format('dddd D [de] MMMM')}`}
              onPress={() => onChoose(one)}
              style={({ pressed }) => [styles.day, pressed && styles.pressed]}
            >
              <HalboText text={isToday ? 'Hoy' : ' '} textType={HalboTextType.MEDIUM} textStyle={styles.today} />
              <View style={[styles.cell, chosen && styles.chosen]}>
                <HalboText
                  text={capitalizeFirstWord(weekdaysMin[one.day()])}
                  textType={HalboTextType.BOOK}
                  color={ink}
                  textStyle={styles.weekday}
                />
                <HalboText text={one.date()} textType={HalboTextType.MEDIUM} color={ink} textStyle={styles.date} />
              </View>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

type TurnProps = {
  name: string;
  icon: 'LeftArrowIcon' | 'RightArrowIcon';
  disabled?: boolean;
  onPress: () => void;
};
const Turn = ({ name, icon, disabled, onPress }: TurnProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.turn, disabled && styles.off, pressed && styles.pressed]}
  >
    <Drawing name={icon} width={24} height={24} color={Colors.HalboBlanco} />
  </Pressable>
);

const styles = StyleSheet.create({
  band: { paddingHorizontal: 8, paddingBottom: 12, backgroundColor: Colors.HalboBackgroundCalendar },
  curved: { borderBottomLeftRadius: 24, borderBottomRightRadius: 24 },
  title: {
    marginHorizontal: -8,
    padding: 12,
    borderTopWidth: 1,
    borderColor: Colors.HalboGrey2,
    backgroundColor: Colors.HalboBlanco,
  },
  name: { fontSize: 16, textAlign: 'center' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  month: { fontSize: 18, color: Colors.HalboBlanco },
  turn: { justifyContent: 'center', alignItems: 'center', width: 44, height: 44 },
  off: { opacity: 0.3 },
  pressed: { opacity: 0.5 },
  week: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 2 },
  today: { fontSize: 12, color: Colors.HalboBlanco },
  cell: {
    justifyContent: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: 44,
    minHeight: 48,
    borderWidth: 1,
    borderColor: Colors.HalboBlanco,
    borderRadius: rounded,
    backgroundColor: Colors.HalboBlanco,
  },
  chosen: { backgroundColor: Colors.HalboCeleste },
  weekday: { fontSize: 14 },
  date: { fontSize: 16 },
});
