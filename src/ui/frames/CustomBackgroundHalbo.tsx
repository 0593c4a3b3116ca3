import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageTitle } from '@/ui/text/headings';
import { Colors } from '@/ui/theme/colors';
import { gutter } from '@/ui/theme/styles';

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
  return (
    <View style={[styles.frame, style]}>
      {!noHasTitle && !!(title || subtitle) && (
        <View style={[styles.band, containerTitle]}>
          <PageTitle title={title ?? ''} subtitle={subtitle} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'relative', flex: 1, backgroundColor: Colors.HalboBackground },
  band: { paddingTop: gutter, paddingHorizontal: gutter },
});
