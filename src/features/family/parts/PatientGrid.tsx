import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { type QueryState, QueryStatus } from '@/session/QueryStatus';
import type { SelectedPatient } from '@/store/family/actions';
import { nameOf } from '@/store/family/selectors';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { fontSize, W } from '@/ui/theme/window';
import { Avatar } from './Avatar';

type Props<P> = {
  title?: string;
  people: P[];
  query: QueryState;
  onChoose: (person: P) => void;
  /** Where a new patient is added: the family group, unless told otherwise. */
  onAdd?: () => void;
};

/** The people to choose a patient from, two in a row, after the way to add one. It scrolls by itself. */
export function PatientGrid<P extends SelectedPatient>({ title, people, onChoose, onAdd, query }: Props<P>) {
  const navigation = useNavigation();
  return (
    <FlatList
      data={[null, ...people]}
      keyExtractor={(person) => person?.numeroIdentificacion ?? 'add'}
      numColumns={2}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
      ListHeaderComponent={
        title ? (
          <HalboText role="heading" text={title} textType={HalboTextType.MEDIUM} textStyle={styles.title} />
        ) : null
      }
      ListFooterComponent={<QueryStatus query={query} />}
      renderItem={({ item }) =>
        item ? (
          <Tile name={nameOf(item)} kinship={capitalizeFirstWord(item.parentesco)} onPress={() => onChoose(item)}>
            <Avatar person={item} />
          </Tile>
        ) : (
          <Tile name="Agregar nuevo paciente" onPress={onAdd ?? (() => navigation.navigate('FamilyGroup'))}>
            <View style={styles.add}>
              <HalboText text="+" textType={HalboTextType.BOOK} textStyle={styles.plus} />
            </View>
          </Tile>
        )
      }
    />
  );
}

type TileProps = { name: string; kinship?: string; onPress: () => void; children: ReactNode };

const Tile = ({ name, kinship, onPress, children }: TileProps) => (
  <Pressable
    role="button"
    aria-label={kinship ? `${name}, ${kinship}` : name}
    onPress={onPress}
    style={({ pressed }) => [sharedStyles.shadow, styles.tile, pressed && styles.pressed]}
  >
    {children}
    <HalboText text={name} textType={HalboTextType.MEDIUM} textStyle={styles.name} />
    {!!kinship && <HalboText text={kinship} textType={HalboTextType.BOOK} textStyle={styles.kinship} />}
  </Pressable>
);

const styles = StyleSheet.create({
  grid: { gap: 12, paddingHorizontal: 0.0425 * W, paddingVertical: 16 },
  row: { justifyContent: 'space-between' },
  title: { marginBottom: 4, fontSize: fontSize(0.06) },
  tile: {
    alignItems: 'center',
    width: '48%',
    minHeight: 136,
    paddingHorizontal: 8,
    paddingVertical: 16,
    borderRadius: rounded,
  },
  pressed: { opacity: 0.5 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 999,
    backgroundColor: Colors.HalboAzulBajo,
  },
  plus: { fontSize: 30, lineHeight: 36, color: Colors.HalboBlanco },
  name: { marginTop: 10, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  kinship: { marginTop: 2, fontSize: 12, textAlign: 'center', color: Colors.HalboPlomoTexto },
});
