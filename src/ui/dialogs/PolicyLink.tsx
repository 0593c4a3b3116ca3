import type { StyleProp, TextStyle } from 'react-native';
import { errorMessage } from '@/core/answer';
import { POLITICA_DATOS_URL } from '@/core/settings';
import { links } from '@/platform/links';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { showDangerMsg } from './flash';

export const openPage = (address: string) =>
  links.open(address).catch((error) => showDangerMsg(`Error en abrir la pagina ${errorMessage(error)}`));

/** The address of the network's page on data protection, which opens beside the app. */
export const PolicyLink = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <HalboText
    text={POLITICA_DATOS_URL}
    textType={HalboTextType.MEDIUM}
    textStyle={[{ textAlign: 'center', textDecorationLine: 'underline' }, style]}
    style={{ maxWidth: '100%' }}
    onPress={() => openPage(POLITICA_DATOS_URL)}
  />
);
