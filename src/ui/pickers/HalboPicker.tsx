import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { capitalizeFirstLetter } from '@/core/texts';
import type { Font } from '@/ui/theme/fonts';
import { ChoiceField, type ChoiceItem } from './ChoiceField';

type Props<T extends ChoiceItem> = {
  ref?: Ref<{ focus: () => void }>;
  labelText?: string;
  hasNoLabel?: boolean;
  /** The heading of the list. */
  title?: string;
  items?: T[] | null;
  /** An item without fields means that nothing is chosen. */
  item?: Partial<T> | null;
  placeholder?: string;
  isNullable?: boolean;
  disabled?: boolean;
  invalid?: boolean;
  font?: Font;
  onItemChange?: (item: T) => void;
  styleContainer?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A choice in the newer forms. */
export function HalboPicker<T extends ChoiceItem>({
  labelText,
  placeholder,
  onItemChange,
  styleContainer,
  containerStyle,
  ...field
}: Props<T>) {
  return (
    <ChoiceField
      {...field}
      label={labelText}
      placeholder={capitalizeFirstLetter(placeholder)}
      onChoose={onItemChange}
      style={styleContainer}
      rowStyle={containerStyle}
    />
  );
}
