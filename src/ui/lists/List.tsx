import './batches';
import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { gap, gutter, noOutline } from '@/ui/theme/styles';
import { RefreshControl } from './RefreshControl';
import { ScrollHint } from './ScrollHint';

type Props<T> = Pick<FlatListProps<T>, 'numColumns' | 'contentContainerStyle'> & {
  /** Undefined while it is not known what there is: `empty` is shown only for an empty array. */
  items: readonly T[] | undefined;
  keyOf: (item: T, index: number) => string | number;
  renderItem: (item: T, index: number) => ReactNode;
  /** Scrolls with the rows: a title, a filter. */
  header?: ReactNode;
  empty?: ReactNode;
  /** Below the rows: the `QueryStatus` of the list, for one. */
  footer?: ReactNode;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** For a list that has more pages. After an error the next page is loaded only by "Reintentar". */
  more?: { load: () => void; loading: boolean; error: string | null };
};

/** The one list of the app. It mounts only the rows near the screen, so it may hold thousands. */
export function List<T>(props: Props<T>) {
  const { items, keyOf, renderItem, header, empty, footer, onRefresh, refreshing = false, more, ...list } = props;
  const columns = list.numColumns ?? 1;
  return (
    <ScrollHint style={styles.frame}>
      {(scroller) => (
        <FlatList
          {...list}
          {...scroller}
          data={items}
          keyExtractor={(item, index) => String(keyOf(item, index))}
          renderItem={({ item, index }) => <Cell item={item} index={index} columns={columns} renderItem={renderItem} />}
          ItemSeparatorComponent={Separator}
          ListFooterComponentStyle={styles.separator}
          ListHeaderComponent={header ? <View style={styles.header}>{header}</View> : null}
          ListEmptyComponent={items && empty ? <View style={styles.empty}>{empty}</View> : null}
          ListFooterComponent={
            <>
              {more && <LoadingState loading={more.loading} error={more.error} retry={more.load} />}
              {footer}
            </>
          }
          onEndReached={more && !more.loading && !more.error && items?.length ? () => more.load() : undefined}
          onEndReachedThreshold={0.5}
          refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          windowSize={3}
          initialNumToRender={8}
          maxToRenderPerBatch={8}
          keyboardShouldPersistTaps="handled"
          tabIndex={0}
          style={styles.list}
          contentContainerStyle={[styles.content, list.contentContainerStyle]}
          columnWrapperStyle={columns > 1 ? styles.row : undefined}
        />
      )}
    </ScrollHint>
  );
}

type CellProps<T> = Pick<Props<T>, 'renderItem'> & { item: T; index: number; columns: number };

/** A component of its own, so that the rows in view are not drawn again with each batch of new ones. */
function Cell<T>({ item, index, columns, renderItem }: CellProps<T>) {
  return <View style={columns > 1 && [styles.cell, { width: `${100 / columns}%` }]}>{renderItem(item, index)}</View>;
}

// Not a `gap`: the list takes a window that ends between two rows for one that has no end, and mounts them all.
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  frame: { flexGrow: 1 },
  list: { ...noOutline },
  content: { flexGrow: 1, padding: gutter },
  separator: { paddingTop: gap },
  header: { gap, paddingBottom: gap },
  empty: { flexGrow: 1 },
  row: { marginHorizontal: -gap / 2 },
  cell: { paddingHorizontal: gap / 2 },
});
