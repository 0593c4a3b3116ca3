import { StyleSheet } from 'react-native';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Dialog } from './Dialog';
import { PolicyLink } from './PolicyLink';

type Props = { isVisible?: boolean; setVisibleModalInternet: (visible: boolean) => void };

/** Says that the phone is offline. It can be put away; the screen beneath works on. */
export function InternetStatus({ isVisible, setVisibleModalInternet }: Props) {
  const close = () => setVisibleModalInternet(false);
  return (
    <Dialog
      isVisible={isVisible}
      level="offline"
      onBack={close}
      title="Error de conexión"
      titleStyle={styles.title}
      buttons={
        <ButtonCustomHalbo textButton="Aceptar" onPress={close} styleButton={styles.button} styleText={styles.label} />
      }
    >
      <HalboText
        textType={HalboTextType.BOOK}
        textStyle={styles.text}
        textParts={[
          { text: 'Por favor revisa tu conexión a ', style: styles.part },
          { text: 'internet', textType: HalboTextType.MEDIUM, style: styles.part },
          { text: ' o inténtalo más tarde.', style: styles.part },
        ]}
      />
      <HalboText text="Para más información:" textType={HalboTextType.BOOK} textStyle={styles.text} />
      <PolicyLink style={styles.part} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 24 },
  text: { marginTop: 16, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  part: { fontSize: 14 },
  button: { marginTop: 20 },
  label: { fontSize: 16, lineHeight: 20 },
});
