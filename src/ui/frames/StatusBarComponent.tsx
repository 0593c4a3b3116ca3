import { type ColorValue, StatusBar, type StatusBarStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors } from '@/ui/theme/colors';

type Props = {
  backgroundColor?: ColorValue;
  /** The page shows through. */
  translucent?: boolean;
  barStyle?: StatusBarStyle;
  style?: StyleProp<ViewStyle>;
};

/** The look of the phone's own bar, for a page that begins with it. It takes no room. */
export function StatusBarComponent({ backgroundColor, translucent, barStyle, style }: Props) {
  const fill = { backgroundColor: backgroundColor || Colors.HalboBackground };
  return (
    <View style={[{ height: 0, zIndex: 1 }, fill, style]}>
      <SafeAreaView edges={translucent ? [] : ['top']} style={fill}>
        <StatusBar barStyle={barStyle || 'dark-content'} />
      </SafeAreaView>
    </View>
  );
}
