import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';

type Props = { name: DrawingName; size?: number; color?: string; styles?: StyleProp<ViewStyle> };

/** A sign of one colour, such as the check mark "paso". */
export function IconCustom({ name, size = 24, color, styles }: Props) {
  return (
    <View style={styles}>
      <Drawing name={name} width={size} height={size} color={color} />
    </View>
  );
}
