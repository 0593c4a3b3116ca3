import { FlatList, StyleSheet } from 'react-native';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { SlotTile } from '@/ui/schedule/SlotTile';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { H } from '@/ui/theme/window';
import type { Slot } from './requests';

type Props = { slots?: Slot[] | null; isVisible: boolean; onChoose: (slot: Slot) => void; onClose: () => void };

/** All hours of a doctor on one day. */
export const SlotSheet = ({ slots, isVisible, onChoose, onClose }: Props) => (
  <BottomSheet
    isVisible={isVisible}
    title="Horarios:"
    cancels
    onClose={onClose}
    buttons={
      <FlatList
        data={slots ?? []}
        keyExtractor={(_, place) => String(place)}
        style={styles.list}
        contentContainerStyle={styles.slots}
        ListEmptyComponent={
          <HalboText text="No existen horarios registrados" textType={HalboTextType.BOOK} textStyle={styles.none} />
        }
        renderItem={({ item }) => <SlotTile wide slot={item} onPress={() => onChoose(item)} />}
      />
    }
  />
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, alignSelf: 'stretch', maxHeight: 0.6 * H, marginTop: 12 },
  slots: { gap: 8 },
  none: { fontSize: 16, textAlign: 'center' },
});
