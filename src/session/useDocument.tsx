import { useState } from 'react';
import { RequestError } from '@/core/answer';
import type { Saved } from '@/platform/documents';
import { files } from '@/platform/files';
import { PdfView } from '@/platform/files/PdfView';
import { biometricLock } from './biometricLock';
import { DocumentViewer } from './DocumentViewer';
import { TaskStatus } from './TaskStatus';
import { useTask } from './useTask';

const noViewer = 'No se pudo abrir el archivo. Asegúrate de tener una aplicación de visor de PDF instalada.';

/**
 * Saves a PDF and shows it: `open(() => getTreatmentPdf(57))`. Render `status` once; it is the spinner, the dialog of a
 * failure and, on an iPhone, the viewer.
 */
export function useDocument(errorTitle = 'Halbo') {
  const task = useTask();
  const [title, setTitle] = useState(errorTitle);
  const [shown, setShown] = useState<string | null>(null);

  const notOpened = () => {
    setShown(null);
    setTitle('Error al abrir el PDF');
    task.fail(noViewer);
  };
  // Nobody waits for it: it may end only when the other app is closed.
  const handOn = (path: string) => void files.open(path).catch(notOpened);

  const open = (save: () => Promise<Saved>) =>
    task.run(async () => {
      setTitle(errorTitle);
      const saved = await save();
      if (saved.status !== undefined) throw new RequestError(saved.error);
      await biometricLock.whenUncovered();
      if (PdfView) setShown(saved.path);
      else handOn(saved.path);
    });

  const status = (
    <>
      {PdfView && shown && (
        <DocumentViewer onClose={() => setShown(null)} onShare={() => handOn(shown)}>
          <PdfView path={shown} onError={notOpened} />
        </DocumentViewer>
      )}
      <TaskStatus task={task} title={title} />
    </>
  );
  return { open, busy: task.busy, status };
}
