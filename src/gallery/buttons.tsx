import { View } from 'react-native';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { IconCustom } from '@/ui/buttons/IconCustom';
import { Drawing } from '@/ui/drawings/Drawing';
import { Colors } from '@/ui/theme/colors';
import type { Exhibits } from './exhibits';

const variants = Object.values(HalboButtonType).map((buttonType) => [
  buttonType,
  <HalboButton key={buttonType} buttonType={buttonType} text="Crear una cuenta" />,
]);

const labels = {
  default: 'Confirmar y pagar',
  buttonDisabled: 'Pagar',
  buttonValue: 'Continuar',
  buttonTeraphy: 'Terapia de lenguaje',
  buttonYesNo: 'Si',
  Agendar: 'Agendar esta orden',
  buttonEditCite: 'Editar cita',
  buttonDeleteCite: 'Eliminar',
};
const kinds = Object.entries(labels).map(([type, label]) => [
  `type ${type}, and disabled`,
  <View key={type} style={{ gap: 8 }}>
    <ButtonCustomHalbo type={type} textButton={label} total="$1.240,50" hasIcon />
    <ButtonCustomHalbo type={type} textButton={label} total="$1.240,50" disabled />
  </View>,
]);

export const buttons: Exhibits = {
  HalboButton: {
    ...Object.fromEntries(variants),
    disabled: <HalboButton disabled text="Ingresar" />,
    showLoading: <HalboButton showLoading text="Ingresar" />,
    'customWidth, customHeight': <HalboButton customWidth={150} customHeight={46} text="Ver resultado" />,
    'icon, in a row': (
      <HalboButton
        buttonType="primaryIA"
        text="Ver más sugerencias"
        innerStyle={{ flexDirection: 'row', alignItems: 'center' }}
        icon={<Drawing name="IAWhite" width={24} height={24} />}
      />
    ),
    'long text': (
      <HalboButton text="Agendar otra cita de otorrinolaringología pediátrica para mi familiar" customWidth={220} />
    ),
  },
  ButtonCustomHalbo: {
    ...Object.fromEntries(kinds),
    'styleButton, styleText': (
      <ButtonCustomHalbo
        textButton="Enviar link"
        styleButton={{ backgroundColor: Colors.InfoCardBackground, borderRadius: 8 }}
        styleText={{ color: Colors.HalboCeleste, fontSize: 18 }}
      />
    ),
    'disabled, colorLoader': <ButtonCustomHalbo textButton="Pagar" disabled colorLoader={Colors.HalboAmarillo} />,
  },
  IconCustom: { paso: <IconCustom name="paso" size={24} color={Colors.HalboVerde} /> },
};
