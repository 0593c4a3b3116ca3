import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import type { Query } from '@/session/useQuery';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { Drawing } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { PackageCategory } from '../../data/records';

type Props = {
  categories: Query<PackageCategory[] | null>;
  applied: PackageCategory[];
  onApply: (choice: PackageCategory[]) => void;
};

/** The bar that names the applied categories, and the sheet in which they are chosen. */
export function ModalPromotionCategory({ categories, applied, onApply }: Props) {
  // Null while the sheet is closed.
  const [choice, setChoice] = useState<PackageCategory[] | null>(null);
  const chosen = choice ?? applied;
  const handleApplyCategoryFilter = () => {
    setChoice(null);
    onApply(chosen);
  };

  return (
    <>
      <Card onPress={() => setChoice(applied)}>
        <Row>
          <Column>
            <Txt numberOfLines={1}>
              {applied.map((one) => one.nombreCategoria).join(',') || 'Filtrar por categorías'}
            </Txt>
          </Column>
          <Drawing name="IconDown" width={20} color={Colors.HalboCeleste} />
        </Row>
      </Card>
      <BottomSheet
        isVisible={!!choice}
        title="Filtrar por"
        onClose={() => setChoice(null)}
        buttons={<HalboButton text="Aplicar" handleButtonClick={handleApplyCategoryFilter} style={styles.apply} />}
      >
        <View style={styles.list}>
          <QueryStatus query={categories} />
          {categories.data?.map((category) => {
            const others = chosen.filter((one) => one.nemonicoCategoria !== category.nemonicoCategoria);
            const selected = others.length < chosen.length;
            return (
              <CategoryCard
                key={category.nemonicoCategoria}
                category={category}
                selected={selected}
                onAdd={() => selected || setChoice([...chosen, category])}
                onRemove={() => setChoice(others)}
              />
            );
          })}
        </View>
      </BottomSheet>
    </>
  );
}

type CardProps = { category: PackageCategory; selected: boolean; onAdd: () => void; onRemove: () => void };

function CategoryCard({ category, selected, onAdd, onRemove }: CardProps) {
  const name = capitalizeFirstWord(category.nombreCategoria);
  return (
    <View>
      <Card selected={selected} label={selected ? `${name}, seleccionada` : name} onPress={onAdd} style={styles.card}>
        <Row gap={12}>
          <RemoteImage uri={category.urlImagenCategoria} width={36} height={36} fallback="GiftSingle" />
          <Txt bold={selected}>{name}</Txt>
        </Row>
      </Card>
      {selected && (
        <View style={styles.remove}>
          <IconButton icon="CloseDeleteIcon" label={`Quitar ${name}`} onPress={onRemove} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: 8, paddingVertical: 8 },
  card: { paddingVertical: 8, paddingRight: 52 },
  remove: { position: 'absolute', top: 0, right: 4, bottom: 0, justifyContent: 'center' },
  apply: { marginTop: 12 },
});
