import { StyleSheet } from 'react-native';
import { readDay } from '@/core/dates';
import { capitalizeFirstWord } from '@/core/texts';
import { CardButton } from '@/ui/buttons/CardButton';
import { Status } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Txt } from '@/ui/text/Txt';
import type { SuggestedAvailability } from '../../data/records';
import { AssistantCard } from '../../parts/frames';

type Props = { sugerencia: SuggestedAvailability; specialtyName?: string; patientName: string; onChoose: () => void };

const isSet = (mark: string | null) => !!mark && mark !== 'N';

export function SuggestionCard({ sugerencia, specialtyName, patientName, onChoose }: Props) {
  const { dia2, horaInicio, esMedicoAnterior, esFavorito } = sugerencia;
  const day = readDay(dia2)?.format('MMM DD, YYYY').toUpperCase() ?? dia2 ?? '';
  const hour = `${horaInicio ?? ''} ${Number(horaInicio?.slice(0, 2)) > 11 ? 'PM' : 'AM'}`;
  const doctor = `Dr(a) ${capitalizeFirstWord(sugerencia.nombreMedico)}`;
  return (
    <AssistantCard label={`${day} ${hour}, ${doctor}`}>
      <Txt bold tone="assistant">
        {capitalizeFirstWord(specialtyName)}
      </Txt>
      {sugerencia.esOnline === 'N' && <Txt bold>{capitalizeFirstWord(sugerencia.nombreSucursal)}</Txt>}
      <Row wrap>
        <Txt>{day}</Txt>
        <Txt bold tone="assistant">
          {hour}
        </Txt>
      </Row>
      <Txt>{doctor}</Txt>
      <Txt variant="small">{capitalizeFirstWord(patientName)}</Txt>
      <Row>
        {isSet(esMedicoAnterior) && <Status icon="RelojTime" tone="assistant" text="Te atendiste con este doctor" />}
        {isSet(esFavorito) && <Drawing name="Favorito" width={20} height={20} label="Favorito" />}
      </Row>
      <Row justify="space-between" style={styles.foot}>
        <RemoteImage uri={sugerencia.urlIconoConsulta} width={32} height={32} fallback="CalendaryIcon" />
        <CardButton text="Elegir" label={`Elegir ${day} ${hour}, ${doctor}`} onPress={onChoose} />
      </Row>
    </AssistantCard>
  );
}

const styles = StyleSheet.create({ foot: { marginTop: 'auto' } });
