import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { convertTo12HourFormat } from '@/core/dates';
import { capitalizeFirstWord } from '@/core/texts';
import type { SelectedTherapy } from '@/store/booking/source';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Badge, Status } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { tones } from '@/ui/theme/tones';
import { isLost, reservationOf } from './requests';

type Props = {
  therapy: SelectedTherapy;
  position: number;
  centreName?: string | null;
  patientName?: string | null;
  /** Null while the list is being priced. */
  amount: number | null;
  onEdit: () => void;
  onDelete: () => void;
};

export function TherapyCard({ therapy, position, centreName, patientName, amount, onEdit, onDelete }: Props) {
  const [open, setOpen] = useState(position === 0);
  const name = capitalizeFirstWord(therapy.nombreDetalle);
  const hour = therapy.dataChooseHorary;
  // The centre may have been changed on the form between two therapies.
  const centre = hour?.nameBranch || centreName;
  const lost = isLost(therapy);
  const discount = reservationOf(therapy)?.porcentajeDescuento ?? 0;
  return (
    <Card label={`${position + 1}. ${name}`}>
      <Pressable role="button" aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <Badge text={String(position + 1)} tone="assistant" />
        <Column gap={6}>
          <Txt bold tone="info">
            {name}
          </Txt>
          <Row wrap>
            <Status variant="body" icon="CalendaryIcon" tone="assistant" text={hour?.fechaSeleccionada ?? ''} />
            <Status
              variant="body"
              icon="WatchIcon"
              tone={lost ? 'danger' : 'assistant'}
              text={convertTo12HourFormat(hour?.initHour)}
            />
            {(reservationOf(therapy)?.valorDescuento ?? 0) > 0 && (
              <Drawing name="IconInfoPink" width={18} height={18} color={tones.offer.accent} label="Con descuento" />
            )}
          </Row>
        </Column>
        <Drawing name={open ? 'ArrowUp' : 'ArrowDown'} width={24} height={24} color={Colors.HalboCeleste} />
      </Pressable>
      {lost && <Status icon="DangerExclamationIcon" tone="danger" text="Este horario ya no está disponible" />}
      {open && (
        <>
          {!!centre && <Txt bold>{capitalizeFirstWord(centre)}</Txt>}
          <Txt>{capitalizeFirstWord(`Terapista: ${hour?.nameMedic ?? ''}`)}</Txt>
          <Txt>{capitalizeFirstWord(patientName)}</Txt>
          {amount !== null && (
            <Row>
              <Txt variant="subtitle">{`$${formatNumber(amount)}`}</Txt>
              {discount > 0 && <Badge text={`-${discount}%`} tone="offer" />}
            </Row>
          )}
          <Row justify="space-between">
            <CardButton kind="secondary" icon="EditCite" text="Editar cita" onPress={onEdit} />
            <CardButton kind="danger" text="Eliminar" onPress={onDelete} />
          </Row>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 } });
