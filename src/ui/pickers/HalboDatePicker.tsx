import type { Dayjs } from 'dayjs';
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { writeDay } from '@/core/dates';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Calendar } from './Calendar';
import { PickerField } from './PickerField';

type Props = {
  ref?: Ref<{ focus: () => void }>;
  label?: string;
  hasNoLabel?: boolean;
  placeholder?: string;
  invalid?: boolean;
  /** "years" for birthdays. */
  opensOn?: 'days' | 'years';
  /** Gets the day as "DD/MM/YYYY" and as milliseconds in a text. */
  onValueChange?: (date: { label: string; value: string }) => void;
  styleContainer?: StyleProp<ViewStyle>;
  containerPicker?: StyleProp<ViewStyle>;
};

/** A day up to today. The field keeps it itself; another `key` makes a new one. */
export function HalboDatePicker({ opensOn, onValueChange, styleContainer, containerPicker, ...field }: Props) {
  const [day, setDay] = useState<Dayjs | null>(null);
  const choose = (chosen: Dayjs | null) => {
    setDay(chosen);
    // Noon on this phone's clock: the same day wherever the moment is read.
    const noon = chosen && new Date(chosen.year(), chosen.month(), chosen.date(), 12).getTime();
    onValueChange?.({ label: chosen ? writeDay(chosen) : '', value: String(noon ?? '') });
  };
  return (
    <PickerField
      {...field}
      closeText="Cancelar"
      text={day ? writeDay(day) : ''}
      style={styleContainer}
      rowStyle={containerPicker}
    >
      {(close) => (
        <>
          <Calendar
            day={day}
            opensOn={opensOn}
            onChoose={(chosen) => {
              close();
              choose(chosen);
            }}
          />
          {day && (
            <HalboText
              role="button"
              text="Borrar fecha"
              textType={HalboTextType.BUTTON_SECONDARY}
              style={styles.empty}
              onPress={() => {
                close();
                choose(null);
              }}
            />
          )}
        </>
      )}
    </PickerField>
  );
}

const styles = StyleSheet.create({ empty: { marginVertical: 13 } });
