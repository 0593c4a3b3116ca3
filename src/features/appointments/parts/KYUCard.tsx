import { capitalizeFirstWord } from '@/core/texts';
import type { KYUReservation } from '@/features/priority/data/records';
import { mapLink } from '@/platform/links/mapLink';
import { CardButton, IconButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { openPage } from '@/ui/dialogs/PolicyLink';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { tones } from '@/ui/theme/tones';
import { cardStyles, DateLine } from './CardLines';

type Props = {
  KYUData: KYUReservation;
  onDelete: (reservation: KYUReservation) => void;
  /** Stands in place of a missing name. */
  noPatient?: string;
};

/** A reservation for priority attention. */
export function KYUCard({ KYUData, onDelete, noPatient = '' }: Props) {
  const title = capitalizeFirstWord(KYUData.modulo ?? KYUData.nombreEspecialidad);
  const [day = '', hour = ''] = KYUData.fechaAdmision?.split(' *') ?? [];
  const directions = mapLink(KYUData.latitud, KYUData.longitud);
  return (
    <Card label={title} style={cardStyles.card}>
      <Row justify="space-between" wrap style={cardStyles.tightRows}>
        <Txt bold tone="info">
          {title}
        </Txt>
        <Status text="Reservado" tone="success" />
      </Row>
      <Txt bold>{capitalizeFirstWord(KYUData.nombreSucursal)}</Txt>
      <DateLine day={day.trim()} hour={hour.replace('*', '').trim()} />
      <Txt variant="small">{KYUData.paciente ?? noPatient}</Txt>
      <Row justify="space-between" style={cardStyles.buttons}>
        {KYUData.codigoReserva !== null && (
          <IconButton
            icon="EliminarRojo"
            label="Eliminar reserva"
            color={tones.danger.text}
            onPress={() => onDelete(KYUData)}
          />
        )}
        {directions && <CardButton text="Cómo llegar" onPress={() => openPage(directions)} />}
      </Row>
    </Card>
  );
}
