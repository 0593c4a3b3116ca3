import { useNavigation } from '@react-navigation/native';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { gutter } from '@/ui/theme/styles';

type Props = {
  text?: string;
  /** The screen on which the choice is made. With `from` it opens even when there is an `onPress`. */
  component?: keyof ReactNavigation.RootParamList;
  from?: string;
  onPress?: () => void;
  halboFilterStyle?: StyleProp<ViewStyle>;
};

/** The bar above a list that shows for whom or for what it is filtered. */
export function HalboFilter({ text = '', component, from, onPress, halboFilterStyle }: Props) {
  const navigation = useNavigation<{ navigate: (route: string, params?: object) => void }>();
  const press = () => {
    if (onPress && !from) onPress();
    else if (component) navigation.navigate(component, from ? { from } : undefined);
  };
  return (
    <Pressable
      role="button"
      aria-label={`Filtrar: ${text}`}
      onPress={press}
      style={({ pressed }) => [styles.bar, halboFilterStyle, pressed && styles.pressed]}
    >
      <HalboText text={text} textType={HalboTextType.BOOK} textStyle={styles.text} style={styles.choice} />
      <Drawing name="Filter" width={24} height={24} color={Colors.HalboCeleste} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: gutter,
    paddingVertical: 6,
    backgroundColor: Colors.HalboBlanco,
  },
  choice: { flex: 1, marginRight: 10 },
  text: { fontSize: 16, color: Colors.InputTextColor },
  pressed: { opacity: 0.5 },
});
