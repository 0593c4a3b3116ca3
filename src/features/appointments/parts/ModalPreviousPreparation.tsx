import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord, loweCaseWord } from '@/core/texts';
import type { DeliveryPreviousPreparation } from '@/features/delivery/data/records';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog, dark, wide } from '@/ui/dialogs/Dialog';
import { Divider } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';

type Props = { previousPreparation: DeliveryPreviousPreparation[]; onClose: () => void };

export const ModalPreviousPreparation = ({ previousPreparation, onClose }: Props) => (
  <Dialog
    isVisible
    title="Preparación previa:"
    backdropStyle={dark}
    onBack={onClose}
    buttons={<HalboButton text="OK" handleButtonClick={onClose} {...wide} />}
  >
    {previousPreparation.map(({ secuencialPreparacion, examenes, preparacionPrevia }, index) => (
      <View key={`${secuencialPreparacion} ${examenes}`} style={styles.row}>
        {index > 0 && <Divider />}
        <Txt bold style={styles.first}>
          {capitalizeFirstWord(examenes)}
        </Txt>
        <Txt tone="neutral">{loweCaseWord(preparacionPrevia?.[0])}</Txt>
      </View>
    ))}
    {!previousPreparation.length && (
      <Txt center style={styles.row}>
        No existe preparación previa para estos exámenes.
      </Txt>
    )}
  </Dialog>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', gap: 4, marginTop: 12 },
  first: { marginTop: 4 },
});
