import { FlatList, StyleSheet } from 'react-native';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { EmptyState } from '@/ui/frames/EmptyState';
import { ScrollHint } from '@/ui/lists/ScrollHint';
import { SlotTile } from '@/ui/schedule/SlotTile';
import { givesWay } from '@/ui/theme/styles';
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
      <ScrollHint style={styles.list}>
        {(scroller) => (
          <FlatList
            {...scroller}
            data={slots ?? []}
            keyExtractor={(_, place) => String(place)}
            contentContainerStyle={styles.slots}
            ListEmptyComponent={<EmptyState text="No existen horarios registrados" />}
            renderItem={({ item }) => <SlotTile wide slot={item} onPress={() => onChoose(item)} />}
          />
        )}
      </ScrollHint>
    }
  />
);

const styles = StyleSheet.create({
  list: { ...givesWay, maxHeight: 0.6 * H, marginTop: 12 },
  slots: { gap: 8 },
});
