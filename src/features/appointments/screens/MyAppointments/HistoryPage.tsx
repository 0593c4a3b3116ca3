import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Badge } from '@/ui/cards/labels';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { Txt } from '@/ui/text/Txt';
import type { AppointmentHistory } from '../../data/records';
import { cardStyles, DateLine } from '../../parts/CardLines';
import { cardTitle, startHour } from '../../parts/cardContent';
import { type HistoryActions, useHistoryAction } from './useHistoryAction';

export function HistoryPage() {
  const actions = useHistoryAction();
  const { query, task, thanking, closeThanks } = actions;
  return (
    <>
      <List
        items={query.data}
        keyOf={(_, index) => index}
        renderItem={(appointment) => <PastAppointmentCard appointment={appointment} actions={actions} />}
        empty={<EmptyState drawing="EmptyAppointmentsHistory" title="No tienes historial de citas." />}
        footer={<QueryStatus query={query} />}
        refreshing={query.refreshing}
        onRefresh={query.refresh}
      />
      <TaskStatus task={task} />
      <Dialog
        isVisible={thanking}
        icon={<Drawing name="PartyPopper" width={72} height={72} />}
        title="¡Gracias!"
        onBack={closeThanks}
        buttons={<HalboButton text="Cerrar" handleButtonClick={closeThanks} {...wide} />}
      >
        <Txt center>Ya calificaste la atención de este médico.</Txt>
      </Dialog>
    </>
  );
}

function PastAppointmentCard({ appointment, actions }: { appointment: AppointmentHistory; actions: HistoryActions }) {
  const { secuenciaAtencion, esTeleconsulta, permiteReserva } = appointment;
  const title = cardTitle(appointment.nombreEspecialidad);
  const patient = capitalizeFirstWord(appointment.nombrePaciente);
  return (
    <Card label={`${title}, ${patient}`} style={cardStyles.card}>
      {esTeleconsulta === 'S' && <Badge text="Videoconsulta" />}
      <Txt bold tone="info">
        {title}
      </Txt>
      <Txt bold>{capitalizeFirstWord(appointment.nombreSucursal)}</Txt>
      <DateLine day={appointment.dia} hour={startHour(appointment.horaInicio)} />
      <Txt>Dr(a) {capitalizeFirstWord(appointment.nombreProfesional)}</Txt>
      <Txt variant="small" tone="neutral">
        Paciente: {patient}
      </Txt>
      <Row justify="flex-end" wrap style={cardStyles.buttons}>
        {secuenciaAtencion !== null && (
          <CardButton text="Ver PDF" kind="secondary" onPress={() => actions.viewDocuments(secuenciaAtencion)} />
        )}
        <CardButton text="Calificar" kind="secondary" onPress={() => actions.rate(appointment)} />
        {permiteReserva === 'S' && <CardButton text="Reagendar" onPress={() => actions.bookAgain(appointment)} />}
      </Row>
    </Card>
  );
}
