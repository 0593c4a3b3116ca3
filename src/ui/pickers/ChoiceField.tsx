import type { ComponentProps } from 'react';
import { capitalizeFirstLetter } from '@/core/texts';
import { Choices } from './Choices';
import { PickerField } from './PickerField';

export type ChoiceItem = { label: string; value: string | number | null };

type Props<T extends ChoiceItem> = Omit<ComponentProps<typeof PickerField>, 'children' | 'text'> & {
  items?: T[] | null;
  item?: Partial<T> | null;
  /** Offers to choose nothing. */
  isNullable?: boolean;
  onChoose?: (item: T) => void;
};

/** A field that opens a list. */
export function ChoiceField<T extends ChoiceItem>({ items, item, isNullable, onChoose, ...field }: Props<T>) {
  const none = { label: '', value: '' } as T;
  const offered = [...(isNullable ? [none] : []), ...(items ?? [])];
  const place = offered.findIndex((one) => one.value === item?.value);
  const far = place > 50; // all rows above would have to be drawn to get there, so it comes to the top
  if (far) offered.unshift(...offered.splice(place, 1));
  return (
    <PickerField {...field} text={capitalizeFirstLetter(item?.label)}>
      {(close) => (
        <Choices
          choices={offered.map((one) => ({
            value: one,
            text: capitalizeFirstLetter(one.label || field.placeholder || 'Ninguno'),
          }))}
          chosen={far ? 0 : place}
          onChoose={(one) => {
            close();
            onChoose?.(one);
          }}
        />
      )}
    </PickerField>
  );
}
