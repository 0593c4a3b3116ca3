import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';
import { validateCharacter } from '@/core/checks';
import { TrackEventUxCam } from '@/session/tracking';
import { useFormPage } from '@/session/useFormPage';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { FormPage } from '@/ui/frames/FormPage';
import { FormText } from '@/ui/inputs/FormText';
import { FormField } from '@/ui/inputs/form';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { Heading } from '../../parts/Heading';
import type { Choose, Person, RegisterTwoProps } from './useRegisterTwoAction';

const genders = [
  { label: 'Masculino', value: 'M' },
  { label: 'Femenino', value: 'F' },
];
const empty: Person = {
  genero: 'M',
  primerNombre: '',
  primerApellido: '',
  segundoApellido: '',
  codPais: 0,
  codigoProv: 0,
  codigoCiudad: 0,
};

const names = [
  {
    name: 'primerNombre',
    required: 'Campo primer nombre es requerido',
    label: 'Nombre *',
    placeholder: 'Ingresa tu nombre',
    autoComplete: 'given-name',
  },
  {
    name: 'primerApellido',
    required: 'Campo primer apellido es requerido',
    label: 'Primer apellido *',
    placeholder: 'Ingresa tu primer apellido',
    autoComplete: 'family-name',
  },
  {
    name: 'segundoApellido',
    required: 'Campo segundo apellido es requerido',
    label: 'Segundo apellido *',
    placeholder: 'Ingresa tu segundo apellido',
  },
] as const;

export function RegisterTwo(props: RegisterTwoProps) {
  const { form, page, task } = useFormPage(empty, props.handleRegisterClick);
  const { countries, provinces, cities } = props;
  const { codPais = 0 } = useWatch({ control: form.control });
  const country = countries.find((one) => one.codigoPais === codPais);
  // The network knows the provinces and cities of its own country; abroad they may be missing.
  const needed = !!country?.esDefault;
  const star = needed || !country ? ' *' : '';

  const choose: Choose = (choice) => {
    for (const [place, code] of Object.entries(choice)) form.setValue(place as keyof typeof choice, code);
  };
  const begin = () => task.run(() => props.chooseDefaultCountry(choose));
  const open = useEffectEvent(() => {
    TrackEventUxCam('Crear cuenta 2');
    begin();
  });
  useEffect(() => open(), []);

  return (
    <FormPage {...page}>
      <Heading />
      <Picker
        form={form}
        name="genero"
        required="Campo genero es requerido"
        title="Género"
        labelText="Género *"
        placeholder="Seleccione género"
        items={genders}
      />
      {names.map((one) => (
        <FormText
          key={one.name}
          form={form}
          {...one}
          check={(text) => (text.trim() ? '' : one.required)}
          take={(typed, before) => (validateCharacter(typed) ? typed : before)}
          maxLength={50}
        />
      ))}
      <Picker
        form={form}
        name="codPais"
        required="Campo país es requerido"
        title="País"
        labelText="País *"
        placeholder="Selecciona el país"
        items={countries.map((one) => ({ label: one.nombrePais, value: one.codigoPais }))}
        onChoose={(code) => task.run(() => props.chooseCountry(Number(code), choose))}
      />
      <Picker
        form={form}
        name="codigoProv"
        required={needed && 'Campo provincia es requerido'}
        title="Provincia"
        labelText={`Provincia${star}`}
        placeholder="Selecciona la provincia"
        items={provinces.map((one) => ({ label: one.nombreProvincia, value: one.codigoProvincia }))}
        disabled={!provinces.length}
        onChoose={(code) => task.run(() => props.chooseProvince(codPais, Number(code), choose))}
      />
      <Picker
        form={form}
        name="codigoCiudad"
        required={needed && 'Campo ciudad es requerido'}
        title="Ciudad"
        labelText={`Ciudad${star}`}
        placeholder="Selecciona la ciudad"
        items={cities.map((one) => ({ label: one.nombreCiudad, value: one.codigoCiudad }))}
        disabled={!provinces.length}
      />
      {/* Without countries there is nothing to choose from: they are asked for again first. */}
      <HalboButton text="Siguiente" handleButtonClick={countries.length ? form.submit : begin} />
    </FormPage>
  );
}

type PickerProps = Omit<ComponentProps<typeof HalboPicker>, 'item' | 'items' | 'onItemChange'> & {
  form: ReturnType<typeof useFormPage<Person>>['form'];
  name: keyof Person;
  /** The words for a missing choice; false where there may be none. */
  required: string | false;
  items: { label: string; value: string | number }[];
  /** Takes the choice over in place of the form. */
  onChoose?: (code: string | number) => void;
};

const Picker = ({ form, name, required, items, onChoose, ...picker }: PickerProps) => (
  <FormField form={form} name={name} rules={{ validate: (code) => !!code || !required || required }}>
    {({ ref, value, onChangeText }) => (
      <HalboPicker
        {...picker}
        ref={ref}
        items={items}
        item={items.find((one) => one.value === value)}
        onItemChange={(one) => (onChoose ?? onChangeText)(one.value)}
      />
    )}
  </FormField>
);
