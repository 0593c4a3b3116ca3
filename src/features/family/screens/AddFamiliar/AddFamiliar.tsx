import { capitalizeWordsWithDash } from '@/core/texts';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { FormPage } from '@/ui/frames/FormPage';
import { IdentificationFields, identityCard } from '@/ui/inputs/IdentificationFields';
import { PageTitle, SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { PersonRow } from '../../parts/PersonRow';
import { ModalList } from './ModalList';
import { type AddFamiliarProps, checkNumber } from './useAddFamiliarAction';

const nameOfDocument = (type: number) => (type === identityCard ? 'Cédula' : 'Pasaporte');

export function AddFamiliar(props: AddFamiliarProps) {
  const { form, task, found } = props;
  return (
    <FormPage missing={props.missing} onMissingSeen={props.hideMissing} status={<TaskStatus task={task} />}>
      <PageTitle title="Agregar" />
      <Txt>Agrega personas a tu lista de familiares y amigos</Txt>
      <IdentificationFields form={form} check={checkNumber} autoComplete="off" />
      <HalboButton text="Buscar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={form.submit} />
      {found && (
        <>
          <SectionHead title="Personas" />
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
