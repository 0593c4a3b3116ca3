import { capitalizeWordsWithDash } from '@/core/texts';
import { IdentificationFields, identityCard } from '@/features/account';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { PersonRow } from '../../parts/PersonRow';
import { styles } from '../../parts/styles';
import { ModalList } from './ModalList';
import type { AddFamiliarProps } from './useAddFamiliarAction';

const nameOfDocument = (type: number) => (type === identityCard ? 'Cédula' : 'Pasaporte');

export function AddFamiliar(props: AddFamiliarProps) {
  const { form, task, found } = props;
  return (
    <FormPage missing={props.missing} onMissingSeen={props.hideMissing} status={<TaskStatus task={task} />}>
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
            <HalboButton text="Agregar" handleButtonClick={props.openKinships} />
          </PersonRow>
        </>
      )}
      <ModalList
        isVisible={props.choosing}
        onClose={props.closeKinships}
        title="Tipo de relación"
        kinships={props.kinships}
        onSelect={props.addToListFamiliar}
      />
    </FormPage>
  );
}
