import { useRef } from 'react';
import { dataOf, mayHaveHappened, RequestError } from '@/core/answer';
import type { Familiar } from '@/features/family/data/records';
import { formPart } from '@/platform/upload';
import { useNewCodes, useWriteTask } from '@/session/useWriteTask';
import { selectUserId } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { cleanFileName } from '../../attachments';
import { getExternalOrdenNew, registerExternalOrdenNew } from '../../data/calls';
import type { ExternalOrderFields } from '../../data/records';
import type { OrderAttachment } from './useAttachments';

const perhapsRegistered = 'Es posible que ya hayamos recibido tu orden. Puedes revisarla en tus órdenes externas.';
const arrivedUnchanged =
  'Ya recibimos tu orden, pero quizá sin tus últimos cambios. Si la envías de nuevo, se registrará como otra orden.';

const partOf = (file: OrderAttachment) =>
  formPart({ ...file, name: cleanFileName(file.name) }).catch(() => {
    throw new RequestError(`No pudimos leer el archivo ${file.name}. Quítalo y vuelve a añadirlo.`);
  });

/** What the patient can change in the form. */
type Entered = (string | OrderAttachment)[];
const isSame = (one: Entered, other: Entered) =>
  one.length === other.length && one.every((value, place) => value === other[place]);

/** Sends an order. After tries without an answer, the patient's list tells how many of them have arrived. */
export function useRegistration({ tipoIdentificacion, numeroIdentificacion }: Familiar) {
  const codigoUsuario = useSelector(selectUserId);
  const task = useWriteTask(['external order', numeroIdentificacion], perhapsRegistered);
  const newCodes = useNewCodes(task, async () => {
    const orders = dataOf(await getExternalOrdenNew({ codigoUsuario, tipoIdentificacion, numeroIdentificacion }));
    return (orders ?? []).map(({ codigoSolicitud }) => codigoSolicitud);
  });
  const unanswered = useRef<Entered[]>([]);

  const register = async (fields: ExternalOrderFields, files: OrderAttachment[]) => {
    const entered = [fields.mail, fields.telefono, ...files];
    const tries = unanswered.current;
    const arrived = tries.length ? (await newCodes()).length : 0;
    // The list doesn't say which try an order came from. What is in the form has arrived only when the tries that
    // differ from it can't account for all.
    const others = tries.filter((one) => !isSame(one, entered)).length;
    if (others < tries.length && arrived > others) return void task.endDoubt();

    const parts = await Promise.all(files.map(partOf));
    const write = () =>
      registerExternalOrdenNew(fields, parts)
        .then(dataOf)
        .catch((error: unknown) => {
          if (mayHaveHappened(error)) tries.push(entered);
          throw error;
        });
    await task.send(write, arrived ? arrivedUnchanged : undefined);
  };
  return { task, register };
}
