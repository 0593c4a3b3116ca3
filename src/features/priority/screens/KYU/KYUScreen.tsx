import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { QueryStatus } from '@/session/QueryStatus';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { useDispatch } from '@/store/hooks';
import { saveHorary } from '@/store/payments/actions';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import { SlotTile } from '@/ui/schedule/SlotTile';
import { PageTitle, SectionHead } from '@/ui/text/headings';
import { Bold, Txt } from '@/ui/text/Txt';
import { getDataHoraryPriority, getDatePriority } from '../../data/calls';
import { isComplete, useVisit } from '../../useVisit';
import { DayStrip } from './DayStrip';

export default function KYUScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const visit = useVisit();
  const enabled = useParamsGuard(isComplete(visit));

  const days = useQuery([visit], () => getDatePriority(visit), { enabled, refetchOnFocus: true });
  const [picked, setPicked] = useState<string>();
  const day = days.data?.find((one) => one === picked) ?? days.data?.[0] ?? '';
  // Whoever comes back from a refusal must not be offered the same hour again.
  const slots = useQuery([visit, day], () => getDataHoraryPriority(visit, day), {
    enabled: !!day,
    refetchOnFocus: true,
  });

  const nextStep = (idIntervalo: string, horaInicio: string | null) => {
    dispatch(saveHorary({ idIntervalo, horaInicio, day }));
    navigation.navigate('KYUSelectDisease');
  };

  return (
    <Page scroll={false}>
      <List
        numColumns={2}
        items={days.data?.length === 0 ? [] : slots.data}
        keyOf={(slot, index) => slot.idIntervalo ?? index}
        renderItem={({ idIntervalo, horaInicio, horaFin }) => (
          <SlotTile
            slot={{ horaInicio, horaFin }}
            disabled={!idIntervalo}
            onPress={() => idIntervalo && nextStep(idIntervalo, horaInicio)}
          />
        )}
        header={
          <>
            <PageTitle title="Elige fecha y hora" />
            {!!days.data?.length && (
              <>
                <SectionHead title="Fecha" />
                <DayStrip days={days.data} selected={day} onSelect={setPicked} />
                <SectionHead title="Horarios" />
              </>
            )}
          </>
        }
        empty={
          <EmptyState drawing="NoSchedule" title="No hay horarios disponibles">
            <Txt tone="neutral" center>
              por favor <Bold>elige otra fecha</Bold>
            </Txt>
          </EmptyState>
        }
        footer={<QueryStatus query={day ? slots : days} />}
      />
    </Page>
  );
}
