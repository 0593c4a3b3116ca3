import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';

type Props = { person: { primerNombre?: string | null; genero?: string | null }; size?: number; children?: ReactNode };

/** A person's initial in a disc, or whatever stands in its place. */
export const Avatar = ({ person: { primerNombre, genero }, size = 48, children }: Props) => (
  <View
    aria-hidden
    style={[
      styles.disc,
      { width: size, height: size, backgroundColor: genero === 'M' ? Colors.HalboCeleste : Colors.HalboMorado },
    ]}
  >
    {children || (
      <HalboText
        text={primerNombre?.charAt(0).toUpperCase()}
        textType={HalboTextType.MEDIUM}
        color={Colors.HalboBlanco}
        textStyle={{ fontSize: 0.42 * size }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.colorBorderCirclePatient,
    borderRadius: 999,
  },
});
