import { StyleSheet, View } from 'react-native';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import { Dialog, dark } from './Dialog';

type Props = {
  isVisible?: boolean;
  title?: string;
  subtitle?: string;
  onCancel?: () => void;
  onConfirm?: () => void;
};

/** Asks before something is deleted. */
export const HalboConfirmation = ({ isVisible, title, subtitle, onCancel, onConfirm }: Props) => (
  <Dialog
    isVisible={isVisible}
    enters="fade"
    title={title}
    titleStyle={styles.title}
    label="Eliminar"
    backdropStyle={dark}
    cardStyle={styles.card}
    buttons={
      <View style={styles.buttons}>
        <ButtonCustomHalbo
          textButton="Cancelar"
          onPress={onCancel}
          styleButton={styles.button}
          styleText={styles.label}
        />
        <ButtonCustomHalbo
          textButton="Eliminar"
          onPress={onConfirm}
          styleButton={styles.button}
          styleText={styles.label}
        />
      </View>
    }
  >
    <HalboText text={subtitle} textType={HalboTextType.BOOK} textStyle={styles.question} />
  </Dialog>
);

const styles = StyleSheet.create({
  card: { maxWidth: 400, borderRadius: 10 },
  title: { marginBottom: 8, fontSize: 16 },
  question: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', width: '70%', marginTop: 20 },
  button: { width: 'auto', backgroundColor: Colors.HalboBlanco },
  label: { fontFamily: Fonts.BOOK, color: Colors.HalboCeleste },
});
