import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenContent } from '@/core/configuration';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { VectorImage } from '@/ui/images/VectorImage';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { getBoldText } from '@/ui/text/starred';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import { H } from '@/ui/theme/window';
import { getValueConfiguration } from '../configuration';

/** On a short phone the picture yields, so that the only button is in view. */
const size = Math.min(300, Math.max(120, H - 400));

/** A page whose title, message, picture and button the network has written: that there is a newer app, for one. */
export function ConfiguredNotice({
  configuration,
  onPress,
}: {
  configuration: Partial<ScreenContent> | null;
  onPress: () => void;
}) {
  const value = getValueConfiguration.bind(null, configuration);
  const { top, bottom } = useSafeAreaInsets();
  const picture = value('IMAGE', 2);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}
    >
      <HalboText role="heading" text={value('TITLE', 1)} textType={HalboTextType.MEDIUM} textStyle={styles.title} />
      {getBoldText(value('MESSAGE', 4), styles.message, { fontFamily: Fonts.MEDIUM })}
      <View aria-hidden style={styles.picture}>
        {!!picture && <VectorImage uri={picture} onError={() => undefined} />}
      </View>
      <HalboButton text={value('BUTTON', 3) || 'Aceptar'} handleButtonClick={onPress} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBlanco },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 28, paddingHorizontal: 16 },
  title: { color: Colors.HalboCeleste, fontSize: 24, lineHeight: 28, textAlign: 'center' },
  message: { color: Colors.HalboAzul, fontFamily: Fonts.BOOK, fontSize: 16, lineHeight: 20, textAlign: 'center' },
  picture: { width: size, height: size },
});
