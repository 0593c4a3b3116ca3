import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { RequestError, somethingWrong } from '@/core/answer';
import { capitalizeFirstWord } from '@/core/texts';
import type { Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useWriteTask } from '@/session/useWriteTask';
import { postChangeOfAppointmentModality } from '@/store/appointments/actions';
import { request } from '@/store/request';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Notice } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { SectionHead } from '@/ui/text/headings';
import { getsubtitleConfig } from '@/ui/text/starred';
import { Txt } from '@/ui/text/Txt';
import { DateLine } from '../../parts/CardLines';
import { trackingCode } from '../../parts/queries';

const perhapsChanged = 'Es posible que tu cita ya sea virtual. Puedes revisarla en tus próximas citas.';

export default function ChangeAppointmentModalityScreen() {
  const navigation = useNavigation();
  const { appointment } = useRoute<RouteProp<Routes, 'ChangeAppointmentModality'>>().params;
  const { idCita, mensajeValidacion1, mensajeValidacion2 } = appointment;
  const task = useWriteTask(['change to virtual', idCita], perhapsChanged);

  const change = () =>
    task.run(async () => {
      if (!idCita) throw new RequestError(somethingWrong);
      await task.send(() => request(postChangeOfAppointmentModality(Number(idCita), trackingCode())));
      navigation.dispatch(StackActions.replace('SucessChangeModality'));
    });

  return (
    <Page title="Revisa tus datos">
      <SectionHead title="Precio" />
      <Card>
        <Row justify="center">
          <Txt bold tone="info">
            Servicio pagado
          </Txt>
          <Drawing name="CircleCheckIcon" width={22} height={22} />
        </Row>
      </Card>
      <SectionHead title="Nuevos detalles de la cita" />
      <Card>
        <Txt bold tone="info">
          {capitalizeFirstWord(appointment.especialidad)}
        </Txt>
        <Txt bold>{capitalizeFirstWord(appointment.sucursal)}</Txt>
        <DateLine day={appointment.fechaReserva} hour={appointment.horaInicio} />
        <Txt>Dr(a) {capitalizeFirstWord(appointment.medico)}</Txt>
        <Txt variant="small" tone="neutral">
          {capitalizeFirstWord(appointment.nombrePaciente)}
        </Txt>
      </Card>
      {!!mensajeValidacion1 && <Notice>{getsubtitleConfig(mensajeValidacion1)}</Notice>}
      {!!mensajeValidacion2 && (
        <Notice tone="warning" icon="InfoYellowIcon">
          {mensajeValidacion2}
        </Notice>
      )}
      {/* Not pinned: the change is for good, and the notices that say so must come into sight first. */}
      <HalboButton text="Continuar" handleButtonClick={change} />
      <TaskStatus task={task} />
    </Page>
  );
}
