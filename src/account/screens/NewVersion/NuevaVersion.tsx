import { StyleSheet, View } from 'react-native';
import { ConfiguredNotice } from '@/session/updateNotice/ConfiguredNotice';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Unread } from '@/ui/loaders/Unread';
import { Colors } from '@/ui/theme/colors';
import type { NewVersionProps } from './NewVersionScreen';

/** Says in the network's own words that the app is too old, or the sign-in too. */
export function NuevaVersion({ configuration, trouble, load, actualizar, leave }: NewVersionProps) {
  if (configuration) return <ConfiguredNotice configuration={configuration} onPress={actualizar} />;
  return (
    <View style={styles.page}>
      <Unread loading trouble={trouble} again={load} />
      {!!trouble && (
        <HalboButton text={leave.text} buttonType={HalboButtonType.TERCIARY} handleButtonClick={leave.press} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: 16,
    backgroundColor: Colors.HalboBlanco,
  },
});
