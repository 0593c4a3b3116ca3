import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import type { ChoiceItem } from '@/ui/pickers/ChoiceField';
import { HalboDatePicker } from '@/ui/pickers/HalboDatePicker';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { type Exhibits, withState } from './exhibits';

const documents = ['Cédula', 'Pasaporte'].map((label, value) => ({ label, value }));
const cities = Array.from({ length: 2000 }, (_, value) => ({
  label: value % 10 === 3 ? `${value}. San Miguel de los Bancos, Santo Domingo de los Tsáchilas` : `ciudad ${value}`,
  value,
}));
const city = (props: Partial<ComponentProps<typeof HalboPicker>>) =>
  withState<Partial<ChoiceItem>>(props.item ?? {}, (item, change) => (
    <HalboPicker
      labelText="Ciudad *"
      title="Selecciona la ciudad"
      placeholder="selecciona tu ciudad"
      items={cities}
      {...props}
      item={item}
      onItemChange={change}
    />
  ));

const marks = (type: 'checked' | 'radio') => ({
  [`${type}: usual, other colors, disabled, with a text`]: withState(true, (checked, change) => {
    const mark = { type, checked, onPress: () => change(!checked) };
    return (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24 }}>
        <CheckedHalbo {...mark} label="De este color" />
        <CheckedHalbo
          {...mark}
          label="De otro color"
          backgroundColor={Colors.HalboCeleste}
          borderColorCheked={Colors.HalboCeleste}
          colorBackgroundCheked={Colors.HalboCelesteButton}
        />
        <CheckedHalbo type={type} label="Apagada" disabled backgroundDisabled={Colors.HalboBorderDisabled} />
        <CheckedHalbo {...mark} checked={!checked} label="Laboratorio">
          <HalboText text="Laboratorio" textType="book" />
        </CheckedHalbo>
      </View>
    );
  }),
});

export const pickers: Exhibits = {
  HalboDropdown: {
    'nothing chosen': withState(documents[2], (item, change) => (
      <HalboDropdown
        label="Tipo de identificación *"
        placeholder="Seleccione un tipo de identificación"
        items={documents}
        selectedValue={item}
        onValueChange={change}
      />
    )),
    disablePicker: (
      <HalboDropdown label="Tipo de identificación *" items={documents} selectedValue={documents[0]} disablePicker />
    ),
  },
  HalboPicker: {
    'nothing chosen': city({}),
    'long text, isNullable': city({ item: cities[3], isNullable: true }),
    'far down a long list': city({ item: cities[1900] }),
    disabled: city({ disabled: true }),
  },
  HalboDatePicker: {
    label: <HalboDatePicker label="Fecha de nacimiento *" placeholder="Fecha de nacimiento" opensOn="years" />,
    hasNoLabel: <HalboDatePicker hasNoLabel placeholder="Desde la fecha" />,
  },
  CheckedHalbo: { ...marks('checked'), ...marks('radio') },
};
