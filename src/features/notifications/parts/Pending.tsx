import { StyleSheet, View } from 'react-native';
import { type QueryState, QueryStatus } from '@/session/QueryStatus';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Page } from '@/ui/frames/Page';

export const ExitButton = ({ onLeave }: { onLeave: () => void }) => (
  <HalboButton text="Salir" buttonType={HalboButtonType.TERCIARY} handleButtonClick={onLeave} />
);

/** A message that hasn't come yet, or has failed. These screens have no header, so it always offers a way out. */
export const Pending = ({ query, onLeave }: { query?: QueryState; onLeave: () => void }) => (
  <Page title="Notificación" footer={<ExitButton onLeave={onLeave} />}>
    <View style={styles.centre}>{query && <QueryStatus query={query} />}</View>
  </Page>
);

const styles = StyleSheet.create({ centre: { flexGrow: 1, justifyContent: 'center' } });
