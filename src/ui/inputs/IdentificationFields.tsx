import type { ComponentProps } from 'react';
import { useWatch } from 'react-hook-form';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { FormText, only } from './FormText';
import { type Form, FormField } from './form';

export const identityCard = 2;
export const passport = 3;
const identificationTypes = [
  { label: 'Cédula', value: identityCard },
  { label: 'Pasaporte', value: passport },
];

type Identification = { tipoIdentificacion: number; numeroIdentificacion: string };
type NumberProps = ComponentProps<typeof FormText<Identification, 'numeroIdentificacion'>>;
type Props<V extends Identification> = Pick<NumberProps, 'check' | 'autoComplete'> & {
  form: Form<V>;
  /** What a passport's number may be typed with. */
  passportSigns?: RegExp;
  onTypeChange?: () => void;
};

/** Who somebody is: the kind of his document and its number. */
export function IdentificationFields<V extends Identification>({
  passportSigns = /./g,
  onTypeChange,
  ...props
}: Props<V>) {
  const form = props.form as unknown as Form<Identification>;
  const card = useWatch({ control: form.control, name: 'tipoIdentificacion' }) === identityCard;
  return (
    <>
      <FormField form={form} name="tipoIdentificacion">
        {({ ref, value, onChangeText }) => (
          <HalboDropdown
            ref={ref}
            label="Tipo de identificación *"
            placeholder="Seleccione un tipo de identificación"
            items={identificationTypes}
            selectedValue={identificationTypes.find((one) => one.value === value)}
            onValueChange={(one) => {
              onChangeText(one.value);
              onTypeChange?.();
              // The other kind of document may be what mends the number.
              if (form.getFieldState('numeroIdentificacion').invalid) form.trigger('numeroIdentificacion');
            }}
          />
        )}
      </FormField>
      <FormText
        {...props}
        form={form}
        name="numeroIdentificacion"
        required="Campo identificación es requerido"
        label="Número de identificación *"
        placeholder="Ingresa tu número de identificación"
        type={card ? 'number-pad' : 'default'}
        take={card ? only(/\d/g, 10) : only(passportSigns, 13)}
      />
    </>
  );
}
