import type { ReactNode } from 'react';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import ModalUpdateApp from './updateNotice/ModalUpdateApp';
import type { Task } from './useTask';

type Props = {
  task: Task;
  title?: string;
  /** Shows the failure in another dialog than the warning: `infoDialog`, for one. */
  dialog?: (message: string, dismiss: () => void) => ReactNode;
};

/** The spinner of a running task, and then its failure or the update notice. */
export function TaskStatus({ task: { busy, error, updateCode, fail, dismiss }, title = 'Halbo', dialog }: Props) {
  const message = updateCode ? null : error;
  return (
    <>
      <HalboSpinner visible={busy} />
      {dialog ? (
        message && dialog(message, dismiss)
      ) : (
        <ModalHalboWarning
          isVisible={!!message}
          title={title}
          subtitle={message}
          buttonName2="Aceptar"
          onButton2Click={dismiss}
        />
      )}
      <ModalUpdateApp
        showModalUpdate={!!updateCode}
        isVersionUpdate={updateCode === 203}
        onCloseModalUpdate={dismiss}
        onUnavailable={() => fail(error ?? '')}
      />
    </>
  );
}
