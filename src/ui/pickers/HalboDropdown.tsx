import type { Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { HalboTextType } from '@/ui/text/HalboText';
import { ChoiceField, type ChoiceItem } from './ChoiceField';

type Props<T extends ChoiceItem> = {
  ref?: Ref<{ focus: () => void }>;
  label?: string;
  textType?: HalboTextType;
  labelStyle?: StyleProp<TextStyle>;
  items?: T[] | null;
  selectedValue?: Partial<T> | null;
  placeholder?: string;
  invalid?: boolean;
  onValueChange?: (item: T) => void;
  containerStyle?: StyleProp<ViewStyle>;
  containerPicker?: StyleProp<ViewStyle>;
  disablePicker?: boolean;
};

/** A choice among a few items. */
export function HalboDropdown<T extends ChoiceItem>({
  textType,
  selectedValue,
  onValueChange,
  containerStyle,
  containerPicker,
  disablePicker,
  ...field
}: Props<T>) {
  return (
    <ChoiceField
      {...field}
      labelType={textType}
      item={selectedValue}
      onChoose={onValueChange}
      disabled={disablePicker}
      style={[{ marginBottom: 10 }, containerStyle]}
      rowStyle={containerPicker}
    />
  );
}
