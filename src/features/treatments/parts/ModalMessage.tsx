import { StyleSheet, View } from 'react-native';
import { CardButton } from '@/ui/buttons/CardButton';
import { Dialog, dark } from '@/ui/dialogs/Dialog';
import type { DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';

export type ModalMessageProps = {
  visible: boolean;
  title: string;
  message: string;
  buttonText1: string;
  onButton1Press: () => void;
  /** The second button is drawn only with both its text and its handler. */
  buttonText2?: string;
  onButton2Press?: () => void;
  /** Stands before the text of the first button. */
  Icon?: DrawingName;
};

/** A message about a line, with one or two answers. Only they close it. */
export function ModalMessage({ visible, title, message, Icon, ...buttons }: ModalMessageProps) {
  const { buttonText1, onButton1Press, buttonText2, onButton2Press } = buttons;
  return (
    <Dialog
      isVisible={visible}
      title={title}
      label="Halbo"
      backdropStyle={dark}
      buttons={
        <View style={styles.buttons}>
          <CardButton text={buttonText1} icon={Icon} onPress={onButton1Press} />
          {!!buttonText2 && onButton2Press && <CardButton kind="link" text={buttonText2} onPress={onButton2Press} />}
        </View>
      }
    >
      <Txt center style={styles.message}>
        {message}
      </Txt>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 8 },
  buttons: { alignSelf: 'stretch', gap: 4, marginTop: 20 },
});
