import { View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { CardButton, IconButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Badge, Status } from '@/ui/cards/labels';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { type Tone, tones } from '@/ui/theme/tones';
import type { UpcomingAppointment } from '../data/records';
import { cardStyles, DateLine } from './CardLines';
import { type CardAction, cardControls, cardTitle, isHomeVisit, startHour } from './cardContent';
import type { AppointmentActions } from './useAppointmentActions';

const labels: Record<CardAction, string> = {
  options: 'Más opciones',
  join: 'Conectarme',
  preparation: 'Preparación previa',
  pay: 'Pagar',
};
const stateTones: Record<string, Tone> = { 'Cita Pagada': 'success', 'Pago Pendiente': 'danger' };

type Props = { appointment: UpcomingAppointment; actions: AppointmentActions };

/** An upcoming appointment, or a visit of the laboratory at home. */
export function MyAppointmentCard({ appointment, actions }: Props) {
  const { mensajeEstado, colorEstado, estaPagada, esTeleconsulta, idTeleconsulta, pacientes } = appointment;
  const visit = isHomeVisit(appointment);
  const laboratory = visit || appointment.esOrdenExterna === 'S';
  const title = visit ? 'Laboratorio a domicilio' : cardTitle(appointment.especialidad);
  const patient = capitalizeFirstWord(appointment.nombrePaciente);
  const exams = pacientes?.[0]?.examenes?.map(({ nombreExamen }) => capitalizeFirstWord(nombreExamen)).join('\n');
  const { buttons, canDelete, priceNotice } = cardControls(appointment);
  const date = <DateLine day={appointment.dia} hour={startHour(appointment.horaInicio)} />;

  return (
    <Card label={`${title}, ${patient}`} style={cardStyles.card}>
      {(esTeleconsulta === 'S' || !!idTeleconsulta) && <Badge text="Videoconsulta" />}
      <Row justify="space-between" wrap style={cardStyles.tightRows}>
        <Txt bold tone="info">
          {title}
        </Txt>
        {laboratory ? (
          <Status {...(estaPagada === 'S' ? paid : unpaid)} />
        ) : (
          !!mensajeEstado && (
            <Status text={mensajeEstado} tone={stateTones[mensajeEstado]} color={colorEstado || undefined} />
          )
        )}
      </Row>
      {!laboratory && (
        <>
          <Txt bold>{capitalizeFirstWord(appointment.sucursal)}</Txt>
          {date}
          <Txt>Dr(a) {capitalizeFirstWord(appointment.medico)}</Txt>
        </>
      )}
      <Txt variant="small" tone="neutral">
        Paciente: {patient}
      </Txt>
      {laboratory && !!exams && (
        <Txt variant="small" tone="neutral" numberOfLines={3}>
          {exams}
        </Txt>
      )}
      {laboratory && date}
      <Row justify="flex-end" wrap style={cardStyles.buttons}>
        {canDelete && (
          <View style={cardStyles.apart}>
            <IconButton
              icon="DeleteIcon"
              label="Eliminar cita"
              color={tones.danger.text}
              onPress={() => actions.askToDelete(appointment)}
            />
          </View>
        )}
        {buttons.map(({ action, kind }) => (
          <CardButton key={action} text={labels[action]} kind={kind} onPress={() => actions[action](appointment)} />
        ))}
        {!!priceNotice && (
          <IconButton
            icon="InfoPricingIcon"
            label="Información del precio"
            color={tones.warning.text}
            onPress={() => actions.showPriceNotice(priceNotice)}
          />
        )}
      </Row>
    </Card>
  );
}

const paid = { text: 'Cita pagada', tone: 'success' } as const;
const unpaid = { text: 'Pago pendiente', tone: 'danger' } as const;
