import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { PatientPackage, PatientPackageDetail } from '../../data/records';
import { ServiceFooter } from '../../parts/ServiceFooter';
import { itemButton } from '../../services';

type Look = Omit<ComponentProps<typeof Status>, 'text'>;
const looks: Record<string, Look> = {
  DISPONIBLE: { tone: 'info', icon: 'AvailableIcon' },
  AGENDADA: { tone: 'success' },
  CADUCADO: { tone: 'danger', icon: 'ExpiredIcon' },
};
const attended: Look = { tone: 'success', icon: 'GreenCheck' };

type Props = { group: PatientPackage; item: PatientPackageDetail; patientName: string; onBook: () => void };

export function MyPromotionServiceDetailCard({ group, item, patientName, onBook }: Props) {
  const name = capitalizeFirstWord(item.nombreDetalle);
  const reservation = item.detalleReserva;
  const button = itemButton(group, item);
  return (
    <Card label={name}>
      <Row>
        <Column>
          <Txt bold>{name}</Txt>
        </Column>
        <Status text={item.estado} {...(looks[item.estado.toUpperCase()] ?? attended)} />
      </Row>
      {reservation && (
        <View style={{ gap: 2 }}>
          {reservation.idTeleconsulta === null && <Txt>{capitalizeFirstWord(reservation.nombreSucursal)}</Txt>}
          <Row>
            <Txt bold>{reservation.fechaReserva}</Txt>
            <Txt bold tone="info">
              {reservation.horaReserva}
            </Txt>
          </Row>
          <Txt>Dr(a) {capitalizeFirstWord(reservation.nombreMedicoReserva)}</Txt>
          <Txt tone="neutral">{capitalizeFirstWord(patientName)}</Txt>
        </View>
      )}
      {!!(reservation || button) && (
        <ServiceFooter picture={group.urlImagenTipoServicio} button={button} onPress={onBook} />
      )}
    </Card>
  );
}
