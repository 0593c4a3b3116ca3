import { Text } from 'react-native';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { HalboTextParts } from '@/ui/text/HalboTextParts';
import { getBoldText, getStyledText, getsubtitleConfig } from '@/ui/text/starred';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import type { Exhibits } from './exhibits';

const specialty = 'Otorrinolaringología pediátrica';
const notice =
  'Tienes una cita pendiente de esta especialidad en tu tratamiento de rehabilitación pulmonar pediátrica.';
const white: string[] = [HalboTextType.BUTTON, HalboTextType.BUTTON_IA_PRIMARY];
const blue = { color: Colors.HalboCeleste };

export const text: Exhibits = {
  HalboText: {
    ...Object.fromEntries(
      Object.values(HalboTextType).map((textType) => [
        `textType ${textType}`,
        <HalboText
          key={textType}
          text={specialty}
          textType={textType}
          style={white.includes(textType) && { backgroundColor: Colors.HalboCelesteAlto }}
        />,
      ]),
    ),
    color: <HalboText text="$ 1.240,50" color={Colors.HalboCeleste} textType="medium" />,
    'numberLines 2': <HalboText text={`${notice} ${notice}`} numberLines={2} />,
    textParts: (
      <HalboText
        textType="medium"
        textParts={[
          { text: 'Total a pagar: ' },
          { text: '$ 1.240,50', color: Colors.HalboCeleste, style: { fontSize: 18 } },
          { text: ' con tu seguro', textType: 'book' },
        ]}
      />
    ),
    onPress: <HalboText text="Olvidé mi contraseña" color={Colors.HalboCeleste} onPress={() => {}} />,
  },
  HalboTextParts: {
    'inline texts': (
      <HalboTextParts textType="medium" numberLines={2}>
        <Text>Tienes una </Text>
        <Text style={[blue, { fontSize: 18 }]}>cita pendiente</Text>
        <Text> de esta especialidad</Text>
      </HalboTextParts>
    ),
  },
  starred: {
    getBoldText: getBoldText(
      'Llámanos al *04 600 9600* para agendarla.',
      { fontSize: 16 },
      { fontFamily: Fonts.MEDIUM },
    ),
    getStyledText: getStyledText(
      'Ingresa el *código de seguridad* enviado a tu *teléfono*.',
      { fontSize: 16 },
      { 'código de seguridad': blue },
    ),
    getsubtitleConfig: <HalboText text={getsubtitleConfig('El valor de tu cita es de *$ 12,50*.')} textType="book" />,
  },
};
