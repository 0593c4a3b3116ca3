import { useState } from 'react';
import { unlessDone } from '@/core/answer';
import { useScreenTracking } from '@/session/tracking';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import { getFamiliar, postFamiliar } from '@/store/family/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { hideMessage, showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import { useHalboForm } from '@/ui/inputs/form';
import { identityCard } from '@/ui/inputs/IdentificationFields';
import type { Familiar, Kinship, OneFamiliar } from '../../data/records';
import { readFamily, useFamily, useKinships } from '../../useFamily';

const empty = { tipoIdentificacion: identityCard, numeroIdentificacion: '' };

const validateInputs = ({ tipoIdentificacion, numeroIdentificacion }: typeof empty) => {
  if (!numeroIdentificacion) return ['Campo identificación es requerido'];
  if (tipoIdentificacion !== identityCard) return [];
  return [
    ...(/\D/.test(numeroIdentificacion) ? ['La cédula solo debe contener números'] : []),
    ...(numeroIdentificacion.length < 10 ? ['Esta cédula tiene menos de 10 dígitos'] : []),
    ...(numeroIdentificacion.length > 10 ? ['Esta cédula tiene más de 10 dígitos'] : []),
  ];
};

/** All that is wrong with the number, a line each: a field of a form has one message. */
export const checkNumber = (number: string, { tipoIdentificacion }: typeof empty) =>
  validateInputs({ tipoIdentificacion, numeroIdentificacion: number.trim() }).join('\n');

const inGroup = 'Ya tienes agregada a esta persona en tu grupo';
const isIn = (people: Familiar[], numeroIdentificacion: string) =>
  people.some((one) => one.numeroIdentificacion === numeroIdentificacion.toUpperCase());

export type AddFamiliarProps = ReturnType<typeof useAddFamiliarAction>;

export function useAddFamiliarAction() {
  useScreenTracking('Familia y amigos / buscar');
  const codigoUsuario = useSelector(selectUserId);
  const { people } = useFamily();
  const kinships = useKinships();
  const task = useTask();
  const [missing, setMissing] = useState<string[]>([]);
  /** Whoever was found, with the document by which he was looked for. */
  const [found, setFound] = useState<OneFamiliar | null>(null);
  const [choosing, setChoosing] = useState(false);

  const isNew = (numeroIdentificacion: string) => {
    const known = isIn(people, numeroIdentificacion);
    if (known) task.fail(inGroup);
    return !known;
  };
  const getPersona = async (typed: typeof empty) => {
    const document = { ...typed, numeroIdentificacion: typed.numeroIdentificacion.trim() };
    if (!isNew(document.numeroIdentificacion)) return;
    const search = async () => {
      hideMessage();
      setFound(null);
      const [person] = (await request(getFamiliar({ ...document, codigoUsuario }))).gettedFamiliar;
      if (person) setFound({ ...person, tipoIdentificacion: document.tipoIdentificacion });
    };
    await task.run(search, { onError: showDangerMsg });
  };
  const form = useHalboForm(empty, getPersona, (messages) => setMissing(messages.flatMap((one) => one.split('\n'))));

  const addToListFamiliar = ({ codigoParentesco }: Kinship) =>
    task.run(async () => {
      setChoosing(false);
      if (!found) return;
      const { tipoIdentificacion, numeroIdentificacion } = found;
      const person = { codigoUsuario, tipoIdentificacion, numeroIdentificacion, codigoParentesco };
      const added = await request(postFamiliar(person, { identificacion: codigoUsuario })).catch(
        unlessDone(async () => isIn(await readFamily(codigoUsuario), numeroIdentificacion)),
      );
      if (added) showSuccessMessage(added);
      else task.fail(inGroup); // he may have been there before
      setFound(null);
      form.reset();
    });

  return {
    form,
    task,
    kinships,
    missing,
    hideMissing: () => setMissing([]),
    found,
    choosing,
    openKinships: () => setChoosing(!!found && isNew(found.numeroIdentificacion)),
    closeKinships: () => setChoosing(false),
    addToListFamiliar,
  };
}
