import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { Complaints } from './Complaints';
import { comeNow, type KYUSelectDiseaseProps } from './useKYUSelectDiseaseAction';

const confirmation = 'Confirmo que tengo un caso de atención inmediata';

export const KYUSelectDisease = ({ task, confirmed, sentToCentre, ...on }: KYUSelectDiseaseProps) => (
  <Page
    title="Reserva tu módulo"
    footer={
      <>
        <CheckedHalbo
          type="checked"
          label={confirmation}
          checked={confirmed}
          backgroundColor={Colors.HalboCeleste}
          onPress={on.toggleCheckbox}
        >
          <Txt>{confirmation}</Txt>
        </CheckedHalbo>
        <HalboButton text="Reservar" disabled={!confirmed} greyed={!confirmed} handleButtonClick={on.saveReserve} />
      </>
    }
  >
    <Txt variant="heading" tone="danger" center>
      Urgencias Ambulatorias
    </Txt>
    <Txt center>Cuando lo que tienes no puede esperar</Txt>
    <Row justify="center">
      <Drawing name="Consultation" height={illustrationHeight} />
    </Row>
    <Complaints />
    <TaskStatus task={task} dialog={infoDialog} />
    <ModalActions
      type="info"
      isVisible={sentToCentre}
      title="Urgencias ambulatorias"
      message={comeNow}
      nameButtom="Salir"
      onPressFunction={on.leave}
    />
  </Page>
);
