import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import { type QueryState, QueryStatus } from '@/session/QueryStatus';
import type { SelectedPatient } from '@/store/family/actions';
import { nameOf } from '@/store/family/selectors';
import { Card } from '@/ui/cards/Card';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { List } from '@/ui/lists/List';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { Avatar } from './Avatar';

type Props<P> = {
  title?: string;
  /** Stands above the tiles in place of a title. */
  header?: ReactNode;
  people: P[];
  query: QueryState;
  onChoose: (person: P) => void;
  /** Where a new patient is added: the family group, unless told otherwise. */
  onAdd?: () => void;
};

const noDocument = `No tenemos la identificación de esta persona. Llama al ${Constant.contactCentre} para agendar.`;

/** The people to choose a patient from, two in a row, after the way to add one. It scrolls by itself. */
export function PatientGrid<P extends SelectedPatient>({ title, header, people, onChoose, onAdd, query }: Props<P>) {
  const navigation = useNavigation();
  // What follows would take a patient without a document for the user himself.
  const choose = (person: P) => (person.numeroIdentificacion ? onChoose(person) : showDangerMsg(noDocument));
  return (
    <List
      items={[null, ...people]}
      keyOf={(_, place) => place}
      numColumns={2}
      header={title ? <PageTitle title={title} /> : header}
      footer={<QueryStatus query={query} />}
      renderItem={(item) =>
        item ? (
          <Tile name={nameOf(item)} kinship={capitalizeFirstWord(item.parentesco)} onPress={() => choose(item)}>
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
  <Card label={kinship ? `${name}, ${kinship}` : name} onPress={onPress} style={styles.tile}>
    {children}
    <Txt variant="small" bold center>
      {name}
    </Txt>
    {!!kinship && (
      <Txt variant="small" tone="neutral" center>
        {kinship}
      </Txt>
    )}
  </Card>
);

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', gap: 6, minHeight: 136, paddingVertical: 16 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 999,
    backgroundColor: Colors.HalboCeleste,
  },
  plus: { fontSize: 30, lineHeight: 36, color: Colors.HalboBlanco },
});
