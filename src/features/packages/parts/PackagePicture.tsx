import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Badge } from '@/ui/cards/labels';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
import { H, W } from '@/ui/theme/window';

type Props = { uri: string | null; discount?: number | null; width?: DimensionValue; height?: number };

const fullHeight = Math.min(180, 0.4 * W, 0.2 * H);

export const PackagePicture = ({ uri, discount, width = '100%', height = fullHeight }: Props) => (
  <View style={{ width }}>
    <RemoteImage
      uri={uri}
      width="100%"
      height={height}
      fit="cover"
      fallback="PromotionNotFound"
      style={styles.picture}
    />
    {(discount ?? 0) > 0 && (
      <View style={styles.discount}>
        <Badge text={`-${discount}%`} tone="offer" />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: rounded, backgroundColor: Colors.HalboCelesteOpaco },
  discount: { position: 'absolute', top: 6, left: 6 },
});
