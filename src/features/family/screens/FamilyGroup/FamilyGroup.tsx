import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { W } from '@/ui/theme/window';
import type { Familiar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import { styles as shared } from '../../parts/styles';
import type { FamilyGroupProps } from './useFamilyGroupAction';

export function FamilyGroup(props: FamilyGroupProps) {
  const { relatives, query, task, handleDelete } = props;
  const [toDelete, setToDelete] = useState<Familiar | null>(null);

  const remove = () => {
    setToDelete(null);
    if (toDelete) handleDelete(toDelete.idRelacion);
  };

  return (
    <View style={styles.page}>
      <FlatList
        data={relatives}
        keyExtractor={({ idRelacion }) => idRelacion}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <HalboText role="heading" text="Familia y amigos" textType={HalboTextType.MEDIUM} textStyle={shared.title} />
        }
        ListEmptyComponent={query.loading || query.error ? null : <NoRelatives />}
        ListFooterComponent={<QueryStatus query={query} />}
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            onPress={() => props.navigateToEditFamiliar(item)}
            onDelete={() => setToDelete(item)}
          />
        )}
      />
      <HalboButton text="Agregar" handleButtonClick={props.navigateToAddFamiliar} style={styles.add} />
      <HalboConfirmation
        isVisible={!!toDelete}
        title="Eliminar Familiar"
        subtitle={`¿Deseas eliminar a ${shortNameOf(toDelete ?? {})} de tu lista?`}
        onCancel={() => setToDelete(null)}
        onConfirm={remove}
      />
      <TaskStatus task={task} />
    </View>
  );
}

const NoRelatives = () => (
  <View style={styles.empty}>
    <Drawing name="FamiliaAmigos" width={0.8 * W} height={0.6 * W} />
    <HalboText
      textParts={['Aún no tienes personas', '\nagregadas'].map((text) => ({ text, style: styles.text }))}
      textType={HalboTextType.MEDIUM}
      textStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: 0.0425 * W, paddingVertical: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  add: { alignItems: 'center', paddingVertical: 12 },
});
