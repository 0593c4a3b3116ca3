import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { selectChooseDoctor } from '@/store/booking/selectors';
import type { SelectedTherapy } from '@/store/booking/source';
import { useSelector } from '@/store/hooks';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

/** Stands in for the header while several therapies are booked for the first time. */
export function BackRow() {
  const navigation = useNavigation();
  const { esMultiterapia, esEditMultiterapia } = useSelector(selectChooseDoctor);
  if (!esMultiterapia || esEditMultiterapia) return null;
  return (
    <Pressable role="button" onPress={navigation.goBack} style={styles.back}>
      <Drawing name="Atras" width={25} height={25} color={Colors.HalboAzul} />
      <HalboText text="Atrás" textType={HalboTextType.MEDIUM} textStyle={styles.word} />
    </Pressable>
  );
}

/** The way to what has been chosen for each of them. */
export function TherapyHead({ therapies }: { therapies: SelectedTherapy[] }) {
  const [shown, setShown] = useState(false);
  if (therapies.length < 2) return null;
  return (
    <View style={styles.band}>
      <HalboText text="Terapias seleccionadas" textType={HalboTextType.MEDIUM} textStyle={styles.text} />
      <HalboText
        role="button"
        text="Ver detalle"
        textType={HalboTextType.MEDIUM}
        color={Colors.HalboCeleste}
        textStyle={[styles.text, styles.link]}
        onPress={() => setShown(true)}
      />
      <ModalActions
        type="info-MultiTherapies"
        isVisible={shown}
        title="Terapias seleccionadas"
        messages={therapies}
        nameButtom="Cerrar"
        onPressFunction={() => setShown(false)}
      />
    </View>
  );
}

const side = 0.0425 * W;
const styles = StyleSheet.create({
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 52,
    paddingHorizontal: 12,
  },
  word: { fontSize: 18 },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: side,
    backgroundColor: Colors.HalboBlanco,
  },
  text: { fontSize: 16 },
  link: { textDecorationLine: 'underline' },
});
