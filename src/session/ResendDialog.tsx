import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Dialog, dark } from '@/ui/dialogs/Dialog';
import { Txt } from '@/ui/text/Txt';

const doubleTapMs = 500;

export function ResendDialog({ text, onAnswer }: { text: string; onAnswer: (again: boolean) => void }) {
  // It opens under the finger: the second half of a double tap must not answer it.
  const [ready, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), doubleTapMs);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Dialog
      isVisible
      title="¿Enviar de nuevo?"
      backdropStyle={dark}
      onBack={() => onAnswer(false)}
      buttons={
        <View style={styles.buttons}>
          <HalboButton text="Enviar de nuevo" disabled={!ready} handleButtonClick={() => onAnswer(true)} />
          <HalboButton
            text="No enviar"
            buttonType={HalboButtonType.SECONDARY}
            disabled={!ready}
            handleButtonClick={() => onAnswer(false)}
          />
        </View>
      }
    >
      <Txt center style={styles.text}>
        {text}
      </Txt>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 12 },
  buttons: { alignSelf: 'stretch', gap: 8, marginTop: 20 },
});
