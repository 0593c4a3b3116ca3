import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Indicator, LoadingOverlay } from './LoadingOverlay';

type Props = {
  isVisible?: boolean;
  size?: 'small' | 'large' | number;
  color?: ColorValue;
  loaderData?: boolean;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;

  noFounData?: boolean;
  isFamily?: boolean;
  isMedicament?: boolean;
  noMedicsToday?: boolean;
  isDiscount?: boolean;
  favoriteDoctor?: boolean;
  search?: boolean;
  noFound?: boolean;
  noCites?: boolean;
  historyCites?: boolean;
  ordenExterna?: boolean;
  title?: string;
  subTitle?: string;
  styleTitle?: StyleProp<TextStyle>;
  styleSubtitle?: StyleProp<TextStyle>;
  styleLogo?: StyleProp<ViewStyle>;
};

const tint = 'rgba(255, 255, 255, 0.5)';

/** The picture for what is missing; none while something may still come. */
const pictureFor = (props: Props): DrawingName | undefined => {
  if (props.noFounData) return props.isFamily ? 'FamiliaAmigos' : props.isMedicament ? 'Medicament' : 'Nofound';
  if (props.noMedicsToday) return props.isDiscount ? 'NoDiscount' : 'Medico';
  if (props.favoriteDoctor) return props.search ? 'EmpyDoctorAdd' : props.noFound ? 'EmpyDoctorsSearch' : 'EmpyDoctors';
  if (props.noCites) return props.historyCites ? 'Citas' : 'EmpyHistoryCites';
  if (props.ordenExterna) return 'EmyOrdenExterna';
};

/** Stands in for what is still loading (over the screen, or with `loaderData` in its place) or for what doesn't exist. */
export function Loader(props: Props) {
  const { isVisible, size, color, loaderData, style, backgroundColor } = props;
  const picture = pictureFor(props);
  if (picture) return <Empty {...props} picture={picture} />;
  if (loaderData) {
    return (
      <View style={[style ?? styles.inline, !!backgroundColor && { backgroundColor }]}>
        <Indicator size={size} color={color} />
      </View>
    );
  }
  return isVisible ? <LoadingOverlay tint={tint} size={size} color={color} animated /> : null;
}

function Empty({ picture, title, subTitle, styleTitle, styleSubtitle, styleLogo }: Props & { picture: DrawingName }) {
  const words = (
    <View style={styles.words}>
      {!!title && <HalboText text={title} textType={HalboTextType.MEDIUM} textStyle={[styles.text, styleTitle]} />}
      {!!subTitle && (
        <HalboText text={subTitle} textType={HalboTextType.MEDIUM} textStyle={[styles.text, styleSubtitle]} />
      )}
    </View>
  );
  // A day without doctors says so first; its picture takes the room that is left.
  const first = picture === 'Medico' || picture === 'NoDiscount';
  const low = picture === 'Nofound' || picture === 'Medicament';
  return (
    <ScrollView contentContainerStyle={styles.empty}>
      {first && words}
      <View style={[styles.picture, first ? styles.rest : { height: low ? 150 : 300 }, styleLogo]}>
        <Drawing name={picture} width="100%" height="100%" />
      </View>
      {!first && words}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  inline: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: tint },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  words: { alignItems: 'center', gap: 4 },
  text: { textAlign: 'center' },
  picture: { width: '100%', marginBottom: 30 },
  rest: { flexGrow: 1, minHeight: 150, marginTop: 16 },
});
