import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { fontSize, H, W } from '@/ui/theme/window';

type Props = {
  title?: string;
  subtitle?: string;
  noHasTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  containerTitle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of a page, with a band for its title. */
export function CustomBackgroundHalbo({ title, subtitle, noHasTitle, style, containerTitle, children }: Props) {
  const line = (text: string | undefined, fontSize: number, role?: 'heading') =>
    !!text && <HalboText role={role} text={text} textType={HalboTextType.BOOK} textStyle={{ fontSize }} />;
  return (
    <View style={[styles.frame, style]}>
      {!noHasTitle && !!(title || subtitle) && (
        <View style={[styles.band, containerTitle]}>
          {line(title, fontSize(0.065), 'heading')}
          {line(subtitle, fontSize(0.04))}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'relative', flex: 1, backgroundColor: Colors.HalboBackground },
  band: { paddingTop: 0.007 * H, paddingHorizontal: 0.04 * W, backgroundColor: Colors.HalboBlanco },
});
