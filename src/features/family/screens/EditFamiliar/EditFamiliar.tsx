import { useState } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { FormPage } from '@/ui/frames/FormPage';
import { Row } from '@/ui/frames/Row';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { PageTitle } from '@/ui/text/headings';
import { Bold, Txt } from '@/ui/text/Txt';
import type { EditFamiliarProps } from './useEditFamiliarAction';

const mayActFor = '¿Deseas asignar a esta persona como administrador de tu cuenta?';

export function EditFamiliar({
  member,
  kinships,
  task,
  saved,
  putGrupoFamiliar,
  navigateToFamilyGroup,
}: EditFamiliarProps) {
  const own = { label: capitalizeFirstWord(member.parentesco), value: String(member.codigoParentesco ?? '') };
  const [esAdmin, setEsAdmin] = useState(member.esAdmin === 'S');
  const [relacion, setRelacion] = useState(own);
  const [submitted, setSubmitted] = useState(false);
  const lacksKinship = submitted && !relacion.value;

  const save = () => {
    setSubmitted(true);
    if (relacion.value) putGrupoFamiliar({ esAdmin: esAdmin ? 'S' : 'N', codigoParentesco: relacion.value });
  };

  return (
    <FormPage status={<TaskStatus task={task} />}>
      <PageTitle title={shortNameOf(member)} />
      <Row gap={16} justify="space-between">
        <Txt>{mayActFor}</Txt>
        <HalboSwitch label={mayActFor} value={esAdmin} onValueChange={setEsAdmin} />
      </Row>
      <Card>
        <Txt>
          <Bold>Cédula: </Bold>
          {member.numeroIdentificacion}
        </Txt>
        <Txt>Selecciona el tipo de relación que tienes con esta persona</Txt>
        {kinships.data ? (
          <HalboDropdown
            placeholder="Tipo de relación"
            items={kinships.data.map(({ codigoParentesco, descripcion }) => ({
              label: capitalizeFirstWord(descripcion),
              value: String(codigoParentesco),
            }))}
            selectedValue={relacion}
            invalid={lacksKinship}
            onValueChange={setRelacion}
          />
        ) : (
          <QueryStatus query={kinships} />
        )}
        {lacksKinship && (
          <Txt role="alert" tone="danger">
            El tipo de relación es requerido
          </Txt>
        )}
      </Card>
      <HalboButton text="Guardar" handleButtonClick={save} />
      <ModalHalboWarning
        isVisible={saved}
        title="Halbo"
        subtitle="Actualización exitosa."
        buttonName2="Aceptar"
        onButton2Click={navigateToFamilyGroup}
      />
    </FormPage>
  );
}
