import { useEffect, useState } from 'react';
import { IdentificationFields, identityCard } from '@/account';
import { capitalizeWordsWithDash } from '@/core/texts';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { FormPage } from '@/ui/frames/FormPage';
import { useHalboForm } from '@/ui/inputs/form';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import type { Kinship, OneFamiliar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import type { useFamilyGroupAction } from '../familyGroup';
import { styles } from '../styles';
import { ModalList } from './ModalList';

const empty = { tipoIdentificacion: identityCard, numeroIdentificacion: '' };
const nameOfDocument = (type: number) => (type === identityCard ? 'Cédula' : 'Pasaporte');

const validateInputs = ({ tipoIdentificacion, numeroIdentificacion }: typeof empty) => {
  if (!numeroIdentificacion) return ['Campo identificación es requerido'];
  if (tipoIdentificacion !== identityCard) return [];
  return [
    ...(/\D/.test(numeroIdentificacion) ? ['La cédula solo debe contener números'] : []),
    ...(numeroIdentificacion.length < 10 ? ['Esta cédula tiene menos de 10 dígitos'] : []),
    ...(numeroIdentificacion.length > 10 ? ['Esta cédula tiene más de 10 dígitos'] : []),
  ];
};

export function AddFamiliar(props: ReturnType<typeof useFamilyGroupAction>) {
  const { familyMembers, kinships, busy, message, say, getPersona, postGrupoFamiliar } = props;
  const [missing, setMissing] = useState<string[]>([]);
  /** Whoever was found, with the document by which he was looked for. */
  const [found, setFound] = useState<OneFamiliar | null>(null);
  const [choosing, setChoosing] = useState(false);
  useEffect(() => {
    TrackEventUxCamWithUser('Familia y amigos / buscar');
  }, []);

  const isNew = (numeroIdentificacion: string) => {
    const known = familyMembers.some((one) => one.numeroIdentificacion === numeroIdentificacion.toUpperCase());
    if (known) say('Ya tienes agregada a esta persona en tu grupo');
    return !known;
  };
  const onSubmit = async (typed: typeof empty) => {
    const asked = { ...typed, numeroIdentificacion: typed.numeroIdentificacion.trim() };
    const findings = validateInputs(asked);
    setMissing(findings);
    if (findings.length || !isNew(asked.numeroIdentificacion)) return;
    setFound(null);
    const person = await getPersona(asked);
    setFound(person && { ...person, tipoIdentificacion: asked.tipoIdentificacion });
  };
  const form = useHalboForm(empty, onSubmit, setMissing);

  const addToListFamiliar = async ({ codigoParentesco }: Kinship) => {
    setChoosing(false);
    if (!found) return;
    const { tipoIdentificacion, numeroIdentificacion } = found;
    if (!(await postGrupoFamiliar({ tipoIdentificacion, numeroIdentificacion, codigoParentesco }))) return;
    setFound(null);
    form.reset();
  };

  return (
    <FormPage
      loading={busy}
      missing={missing}
      onMissingSeen={() => setMissing([])}
      message={message}
      onMessageSeen={() => say(null)}
    >
      <HalboText role="heading" text="Agregar" textType={HalboTextType.MEDIUM} textStyle={styles.title} />
      <HalboText
        text="Agrega personas a tu lista de familiares y amigos"
        textType={HalboTextType.BOOK}
        textStyle={styles.text}
      />
      <IdentificationFields form={form} autoComplete="off" />
      <HalboButton text="Buscar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={form.submit} />
      {found && (
        <>
          <HalboText role="heading" text="Personas" textType={HalboTextType.MEDIUM} textStyle={styles.title} />
          <PersonRow
            person={found}
            details={[
              `${nameOfDocument(found.tipoIdentificacion)}: ${found.numeroIdentificacion}`,
              ...(found.ciudad ? [`Ciudad: ${capitalizeWordsWithDash(found.ciudad)}`] : []),
              ...(found.fechaNacimiento ? [`Fecha de nacimiento: ${found.fechaNacimiento}`] : []),
            ]}
          >
            <HalboButton text="Agregar" handleButtonClick={() => setChoosing(isNew(found.numeroIdentificacion))} />
          </PersonRow>
        </>
      )}
      <ModalList
        isVisible={choosing}
        onClose={() => setChoosing(false)}
        title="Tipo de relación"
        kinships={kinships}
        onSelect={addToListFamiliar}
      />
    </FormPage>
  );
}
