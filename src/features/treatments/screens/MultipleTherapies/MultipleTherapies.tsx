import { StyleSheet } from 'react-native';
import { capitalizeSentence } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Page } from '@/ui/frames/Page';
import { Column } from '@/ui/frames/Row';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { Txt } from '@/ui/text/Txt';
import { greyed } from '@/ui/theme/tones';
import type { ServicesDetails } from '../../data/records';
import { lineViews } from '../../lineViews';
import { LineCard } from '../../parts/LineCard';
import { asLine, isOpen, isTaken, stateOf } from './therapyStates';
import type { MultipleTherapiesProps } from './useMultipleTherapiesAction';

export function MultipleTherapies(props: MultipleTherapiesProps) {
  const { servicesDetails, maximumAgendaQuantity, selectedItems, handleCheckItem, handleButtonClick } = props;
  const canBook = servicesDetails.some(isOpen);
  const none = !selectedItems.length;
  const full = selectedItems.length >= maximumAgendaQuantity;
  const therapies = servicesDetails.map((therapy, place) => ({ therapy, place }));
  return (
    <Page
      title="Agendar"
      subtitle={canBook ? `Puedes agendar hasta ${maximumAgendaQuantity} terapias a la vez.` : null}
      footer={
        canBook && <HalboButton text="Agendar" disabled={none} greyed={none} handleButtonClick={handleButtonClick} />
      }
    >
      <QueryStatus query={props.query} />
      {therapies
        .filter(({ therapy }) => !isTaken(therapy))
        .map(({ therapy, place }) => (
          <CheckRow
            key={place}
            therapy={therapy}
            checked={selectedItems.includes(place)}
            disabled={full && !selectedItems.includes(place)}
            onPress={() => handleCheckItem(place)}
          />
        ))}
      {therapies
        .filter(({ therapy }) => !isOpen(therapy))
        .map(({ therapy, place }) => (
          <LineCard
            key={place}
            view={lineViews.ScheduleCard(asLine(therapy))}
            onAction={(action) => props.onLineAction(asLine(therapy), action)}
          />
        ))}
      {props.lineStatus}
    </Page>
  );
}

const looks = {
  DISPONIBLE: { icon: 'AvailableIcon', tone: 'info' },
  CADUCADO: { icon: 'ExpiredIcon', tone: 'danger' },
} as const;
const otherLook = { icon: 'GreenCheck', tone: 'success' } as const;

type RowProps = { therapy: ServicesDetails; checked: boolean; disabled: boolean; onPress: () => void };

function CheckRow({ therapy, checked, disabled, onPress }: RowProps) {
  const name = capitalizeSentence(therapy.nombreDetalle ?? '');
  const state = stateOf(therapy);
  const look = state === 'DISPONIBLE' || state === 'CADUCADO' ? looks[state] : otherLook;
  return (
    <Card greyed={disabled} style={styles.row}>
      <CheckedHalbo
        type="checked"
        label={`${name}, ${therapy.estado ?? ''}`}
        checked={checked}
        disabled={disabled}
        onPress={onPress}
        {...(disabled && { borderColorCheked: greyed.border, colorBackgroundCheked: greyed.border })}
      >
        <Column style={styles.name}>
          <Txt>{name}</Txt>
        </Column>
        <Status text={therapy.estado ?? ''} {...look} />
      </CheckedHalbo>
    </Card>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 4 }, name: { minHeight: 44, justifyContent: 'center' } });
