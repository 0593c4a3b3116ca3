import type { ReactNode } from 'react';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import ModalUpdateApp from './updateNotice/ModalUpdateApp';
import type { Task } from './useTask';

type Props = {
  /** With a `question` when it comes from `useWriteTask`. */
  task: Task & { question?: ReactNode };
  title?: string;
  /** Shows the failure in another dialog than the warning: `infoDialog`, for one. */
  dialog?: (message: string, dismiss: () => void) => ReactNode;
};

/** The spinner of a running task, and then its failure or the update notice. */
export function TaskStatus({ task, title = 'Halbo', dialog }: Props) {
  const { busy, error, updateCode, question, fail, dismiss } = task;
  const message = updateCode ? null : error;
  return (
    <>
      <HalboSpinner visible={busy} />
      {question}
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
