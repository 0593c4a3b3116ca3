import { useEffect, useState } from 'react';
import { capitalizeWordsWithDash } from '@/core/texts';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import type { Kinship, OneFamiliar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import type { useFamilyGroupAction } from '../familyGroup';
import { styles } from '../styles';
import { ModalList } from './ModalList';

const identityCard = 2;
const documents = [
  { label: 'Cédula', value: identityCard },
  { label: 'Pasaporte', value: 3 },
];
const nameOfDocument = (type: number) => (type === identityCard ? 'Cédula' : 'Pasaporte');

const validateInputs = (type: number, number: string) => {
  if (!number) return ['Campo identificación es requerido'];
  if (type !== identityCard) return [];
  return [
    ...(/\D/.test(number) ? ['La cédula solo debe contener números'] : []),
    ...(number.length < 10 ? ['Esta cédula tiene menos de 10 dígitos'] : []),
    ...(number.length > 10 ? ['Esta cédula tiene más de 10 dígitos'] : []),
  ];
};

export function AddFamiliar(props: ReturnType<typeof useFamilyGroupAction>) {
  const { familyMembers, kinships, busy, message, say, getPersona, postGrupoFamiliar } = props;
  const [type, setType] = useState(identityCard);
  const [number, setNumber] = useState('');
  const [missing, setMissing] = useState<string[]>([]);
  /** Whoever was found, with the document by which he was looked for. */
  const [found, setFound] = useState<OneFamiliar | null>(null);
  const [choosing, setChoosing] = useState(false);
  useEffect(() => {
    TrackEventUxCamWithUser('Familia y amigos / buscar');
  }, []);

  const handleNumber = (typed: string) => {
    const digits = typed.replace(/\D/g, '');
    if (type !== identityCard) setNumber(typed);
    // what is too long isn't cut: that would make another person's number of it
    else if (digits.length <= 10 || digits.length < number.length) setNumber(digits);
  };

  const isNew = (numeroIdentificacion: string) => {
    const known = familyMembers.some((one) => one.numeroIdentificacion === numeroIdentificacion.toUpperCase());
    if (known) say('Ya tienes agregada a esta persona en tu grupo');
    return !known;
  };
  const onSubmit = async () => {
    const numeroIdentificacion = number.trim();
    const findings = validateInputs(type, numeroIdentificacion);
    setMissing(findings);
    if (findings.length || !isNew(numeroIdentificacion)) return;
    setFound(null);
    const person = await getPersona({ tipoIdentificacion: type, numeroIdentificacion });
    setFound(person && { ...person, tipoIdentificacion: type });
  };
  const addToListFamiliar = async ({ codigoParentesco }: Kinship) => {
    setChoosing(false);
    if (!found) return;
    const { tipoIdentificacion, numeroIdentificacion } = found;
    if (!(await postGrupoFamiliar({ tipoIdentificacion, numeroIdentificacion, codigoParentesco }))) return;
    setFound(null);
    setNumber('');
    setType(identityCard);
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
      <HalboDropdown
        label="Tipo de identificación *"
        placeholder="Seleccione un tipo de identificación"
        items={documents}
        selectedValue={documents.find(({ value }) => value === type)}
        onValueChange={({ value }) => setType(value)}
      />
      <HalboTextInput
        label="Número de identificación *"
        placeholder="Ingresa tu número de identificación"
        text={number}
        onChangeText={handleNumber}
        type={type === identityCard ? 'number-pad' : 'default'}
        maxLength={type === identityCard ? undefined : 13}
        returnKeyType="search"
        onSubmitEditing={onSubmit}
      />
      <HalboButton text="Buscar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={onSubmit} />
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
