import { StyleSheet, View } from 'react-native';
import { ConfiguredNotice } from '@/session/updateNotice/ConfiguredNotice';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Loader } from '@/ui/loaders/Loader';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import type { NewVersionProps } from './NewVersionScreen';

/** Says in the network's own words that the app is too old, or the sign-in too. */
export function NuevaVersion({ configuration, trouble, load, actualizar, leave }: NewVersionProps) {
  if (configuration) return <ConfiguredNotice configuration={configuration} onPress={actualizar} />;
  if (!trouble) return <Loader loaderData size="large" />;
  return (
    <View style={styles.page} role="alert">
      <HalboText text={trouble} textType={HalboTextType.BOOK} textStyle={styles.text} />
      <HalboButton text="Reintentar" handleButtonClick={load} />
      <HalboButton text={leave.text} buttonType={HalboButtonType.SECONDARY} handleButtonClick={leave.press} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: Colors.HalboBlanco,
  },
  text: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
