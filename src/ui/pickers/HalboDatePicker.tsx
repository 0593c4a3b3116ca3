import type { Dayjs } from 'dayjs';
import { type Ref, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { writeDay } from '@/core/dates';
import { Calendar } from './Calendar';
import { PickerField } from './PickerField';

type Props = {
  ref?: Ref<View>;
  label?: string;
  hasNoLabel?: boolean;
  placeholder?: string;
  /** "years" for birthdays. */
  opensOn?: 'days' | 'years';
  /** Gets the day as "DD/MM/YYYY" and as milliseconds in a text. */
  onValueChange?: (date: { label: string; value: string }) => void;
  styleContainer?: StyleProp<ViewStyle>;
  containerPicker?: StyleProp<ViewStyle>;
};

/** A day up to today. The field keeps it itself: give it another `key` to empty it. */
export function HalboDatePicker({ opensOn, onValueChange, styleContainer, containerPicker, ...field }: Props) {
  const [day, setDay] = useState<Dayjs | null>(null);
  return (
    <PickerField {...field} text={day ? writeDay(day) : ''} style={styleContainer} rowStyle={containerPicker}>
      {(close) => (
        <Calendar
          day={day}
          opensOn={opensOn}
          onChoose={(chosen) => {
            close();
            setDay(chosen);
            // Noon on this phone's clock: the same day wherever the moment is read.
            const noon = new Date(chosen.year(), chosen.month(), chosen.date(), 12);
            onValueChange?.({ label: writeDay(chosen), value: String(noon.getTime()) });
          }}
        />
      )}
    </PickerField>
  );
}
