import { Pressable, StyleSheet } from 'react-native';
import { POLITICA_DATOS_URL } from '@/core/settings';
import { TaskStatus } from '@/session/TaskStatus';
import { useTask } from '@/session/useTask';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog, dark, wide } from '@/ui/dialogs/Dialog';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { openPage } from '@/ui/dialogs/PolicyLink';
import { Txt } from '@/ui/text/Txt';
import { type Policy, setPoliticsUser } from '../../data/policy';

type Props = { policy: Policy; user: string; onClose: () => void };

export default function PolicyNotice({ policy, user, onClose }: Props) {
  const task = useTask();
  const onAcceptTermines = () =>
    task.run(() => setPoliticsUser(user, policy).then(onClose), { onError: showDangerMsg });
  return (
    <>
      <Dialog
        isVisible
        label="Políticas de privacidad de datos"
        backdropStyle={dark}
        onBack={onClose}
        buttons={
          <>
            <HalboButton text="Aceptar" handleButtonClick={onAcceptTermines} {...wide} />
            <CardButton text="Recuérdame más tarde" kind="link" onPress={onClose} style={styles.later} />
          </>
        }
      >
        <Txt center>Como en Halbo cuidarte es tan fácil, hemos creado nuevas </Txt>
        <Pressable role="link" onPress={() => openPage(POLITICA_DATOS_URL)}>
          <Txt bold center tone="info" style={styles.link}>
            políticas de privacidad de datos
          </Txt>
        </Pressable>
      </Dialog>
      <TaskStatus task={task} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { paddingVertical: 12, textDecorationLine: 'underline' },
  later: { flexShrink: 0, marginTop: 4 },
});
