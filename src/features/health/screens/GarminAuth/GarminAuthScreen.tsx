/*
 * Shows the authorisation page inside the app and watches the addresses it moves to. The first
 * address that yields a verifier starts the task that finishes the link, and success opens the
 * cards with a fresh history. A failure shows a message and goes back.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import type { Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useHiddenFromRecording } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useTask } from '@/session/useTask';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { OutsidePage } from '@/ui/frames/OutsidePage';
import { Page } from '@/ui/frames/Page';
import { finishGarminAuthorization, notAuthorized, verifierOf } from '../../garmin';
import { openCards } from '../../navigation';

export default function GarminAuthWebView() {
  useHiddenFromRecording();
  const navigation = useNavigation();
  // A route without params gives an empty address, which fails the guard below.
  const { authUrl = '' } = useRoute<RouteProp<Routes, 'GarminAuthWebView'>>().params ?? {};
  const stays = useParamsGuard(!!authUrl);
  const task = useTask();
  // A ref changes at once, without waiting for a render, so a second address change that follows
  // closely already sees it.
  const returned = useRef(false);

  const onError = () => {
    showDangerMsg(notAuthorized);
    navigation.goBack();
  };
  const handleWebViewNavigationStateChange = (address: string) => {
    const verifier = verifierOf(address);
    if (!verifier || returned.current) return;
    // Set before the task starts, so that one verifier is handed in once. It is not reset, because
    // a failure leaves the screen.
    returned.current = true;
    task.run(() => finishGarminAuthorization(verifier).then(openCards), { onError });
  };

  // Stands below the hooks, which must run in the same order on every render.
  if (!stays) return null;
  return (
    <Page
      scroll={false}
      footer={
        <HalboButton text="Cancelar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={navigation.goBack} />
      }
    >
      <OutsidePage address={authUrl} title="Garmin Connect" onAddress={handleWebViewNavigationStateChange} />
      <TaskStatus task={task} />
    </Page>
  );
}
