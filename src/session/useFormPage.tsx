import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useHalboForm } from '@/ui/inputs/form';
import { TaskStatus } from './TaskStatus';
import { useTask } from './useTask';

/** A form that is sent as a task. Spread `page` on `FormPage`; `task` also runs whatever else the page sends. */
export function useFormPage<V extends FieldValues>(
  defaultValues: V,
  send: (values: V) => Promise<unknown>,
  errorTitle?: string,
) {
  const task = useTask();
  const [missing, setMissing] = useState<string[]>([]);
  const form = useHalboForm(defaultValues, (values) => task.run(() => send(values)), setMissing);
  const page = { missing, onMissingSeen: () => setMissing([]), status: <TaskStatus task={task} title={errorTitle} /> };
  return { form, page, task };
}
