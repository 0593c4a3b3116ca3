import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { selectChooseDoctor } from '@/store/booking/selectors';
import type { SelectedTherapy } from '@/store/booking/source';
import { useSelector } from '@/store/hooks';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { BackBar } from '@/ui/frames/BackBar';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter } from '@/ui/theme/styles';

/** Stands in for the header while several therapies are booked for the first time. */
export function BackRow() {
  const navigation = useNavigation();
  const { esMultiterapia, esEditMultiterapia } = useSelector(selectChooseDoctor);
  return esMultiterapia && !esEditMultiterapia && <BackBar onPress={navigation.goBack} />;
}

/** The way to what has been chosen for each of them. */
export function TherapyHead({ therapies }: { therapies: SelectedTherapy[] }) {
  const [shown, setShown] = useState(false);
  if (therapies.length < 2) return null;
  return (
    <View style={styles.band}>
      <Txt bold>Terapias seleccionadas</Txt>
      <Pressable role="button" onPress={() => setShown(true)} style={styles.link}>
        <Txt bold tone="info" style={styles.underlined}>
          Ver detalle
        </Txt>
      </Pressable>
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

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap,
    paddingHorizontal: gutter,
    backgroundColor: Colors.HalboBlanco,
  },
  link: { justifyContent: 'center', minHeight: 48 },
  underlined: { textDecorationLine: 'underline' },
});
