import { capitalizeFirstWord } from '@/core/texts';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { Tone } from '@/ui/theme/tones';
import type { ExternalOrderRecord } from '../../data/records';

const waiting: Record<string, { tone: Tone; text: string }> = {
  REV: { tone: 'warning', text: 'Tu orden está siendo validada por nuestros asesores' },
  REC: { tone: 'danger', text: 'Un asesor se cominicará contigo para mayor información' },
};

type Props = { order: ExternalOrderRecord; onSchedule: () => void; onPay: () => void; onInformation: () => void };

export function ExternalOrden({ order, onSchedule, onPay, onInformation }: Props) {
  const title = `Orden externa laboratorio / ${order.codigoSolicitud}`;
  const state = waiting[order.codigoEstado ?? ''];
  return (
    <Card label={title}>
      <Txt bold tone="info">
        {title}
      </Txt>
      <Txt variant="small" bold numberOfLines={1}>
        Paciente: {capitalizeFirstWord(order.nombrePaciente)}
      </Txt>
      {state && <Txt variant="small">{state.text}</Txt>}
      <Txt variant="small" tone="neutral">
        {[order.dia, order.hora].filter(Boolean).join(' | ')}
      </Txt>
      <Row justify="space-between">
        <Status text={order.estadoSolicitud ?? ''} tone={state?.tone ?? 'success'} />
        {order.codigoEstado === 'APR' &&
          (order.aplicoDomicilio === 'S' ? (
            <CardButton text="Solicitar" onPress={onSchedule} />
          ) : order.permitePago === 'S' ? (
            <CardButton text="Pagar" onPress={onPay} />
          ) : (
            <CardButton text="Informacion" kind="secondary" icon="Informacion" onPress={onInformation} />
          ))}
      </Row>
    </Card>
  );
}
