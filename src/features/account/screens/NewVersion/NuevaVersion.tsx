import { StyleSheet, View } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { ConfiguredNotice } from '@/session/updateNotice/ConfiguredNotice';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Colors } from '@/ui/theme/colors';
import type { NewVersionProps } from './useNewVersionAction';

/** Says in the network's own words that the app is too old, or the sign-in too. */
export function NuevaVersion({ query, actualizar, leave }: NewVersionProps) {
  if (query.data) return <ConfiguredNotice configuration={query.data} onPress={actualizar} />;
  return (
    <View style={styles.page}>
      <QueryStatus query={query} />
      {!!query.error && (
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
