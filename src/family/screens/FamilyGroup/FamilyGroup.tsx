import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { Unread } from '@/ui/loaders/Unread';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { W } from '@/ui/theme/window';
import type { Familiar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import type { useFamilyGroupAction, useFamilyGroupPresenter } from '../familyGroup';
import { styles as shared } from '../styles';

type Props = ReturnType<typeof useFamilyGroupAction> & ReturnType<typeof useFamilyGroupPresenter>;

export function FamilyGroup(props: Props) {
  const { familyMembers, reading, busy, message, say, handleDelete } = props;
  const [leaving, setLeaving] = useState<Familiar | null>(null);
  useEffect(() => {
    TrackEventUxCamWithUser('Familia y amigos');
  }, []);

  const remove = () => {
    setLeaving(null);
    if (leaving) handleDelete(leaving.idRelacion);
  };

  return (
    <View style={styles.page}>
      <FlatList
        data={familyMembers.slice(1)}
        keyExtractor={({ idRelacion }) => idRelacion}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <HalboText role="heading" text="Familia y amigos" textType={HalboTextType.MEDIUM} textStyle={shared.title} />
        }
        ListEmptyComponent={reading.loading || reading.trouble ? <Unread {...reading} /> : <Nobody />}
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            onPress={() => props.navigateToEditFamiliar(item)}
            onDelete={() => setLeaving(item)}
          />
        )}
      />
      <HalboButton text="Agregar" handleButtonClick={props.navigateToAddFamiliar} style={styles.add} />
      <HalboConfirmation
        isVisible={!!leaving}
        title="Eliminar Familiar"
        subtitle={`¿Deseas eliminar a ${shortNameOf(leaving ?? {})} de tu lista?`}
        onCancel={() => setLeaving(null)}
        onConfirm={remove}
      />
      <HalboSpinner visible={busy} />
      <ModalHalboWarning
        isVisible={!!message}
        title="Halbo"
        subtitle={message}
        buttonName2="Aceptar"
        onButton2Click={() => say(null)}
      />
    </View>
  );
}

const Nobody = () => (
  <View style={styles.nobody}>
    <Drawing name="FamiliaAmigos" width={0.8 * W} height={0.6 * W} />
    <HalboText
      textParts={['Aún no tienes personas', '\nagregadas'].map((text) => ({ text, style: styles.words }))}
      textType={HalboTextType.MEDIUM}
      textStyle={styles.words}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: 0.0425 * W, paddingVertical: 16 },
  nobody: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  words: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  add: { alignItems: 'center', paddingVertical: 12 },
});
