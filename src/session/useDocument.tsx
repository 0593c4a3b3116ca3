import { useState } from 'react';
import { RequestError } from '@/core/answer';
import type { Saved } from '@/platform/documents';
import { files } from '@/platform/files';
import { TaskStatus } from './TaskStatus';
import { useTask } from './useTask';

const noViewer = 'No se pudo abrir el archivo. Asegúrate de tener una aplicación de visor de PDF instalada.';

/**
 * Saves a PDF and opens it in the phone's viewer: `open(() => getTreatmentPdf(57))`. Render `status` once; it is the
 * spinner and the dialog of a failure.
 */
export function useDocument(errorTitle = 'Halbo') {
  const task = useTask();
  const [title, setTitle] = useState(errorTitle);

  const open = (save: () => Promise<Saved>) =>
    task.run(async () => {
      setTitle(errorTitle);
      const saved = await save();
      if (saved.status !== undefined) throw new RequestError(saved.error);
      // Not awaited: on iOS this ends only when the viewer is closed.
      files.open(saved.path).catch(() => {
        setTitle('Error al abrir el PDF');
        task.fail(noViewer);
      });
    });

  return { open, busy: task.busy, status: <TaskStatus task={task} title={title} /> };
}
