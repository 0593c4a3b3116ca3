/*
 * Shows how the indicator chosen in the store did over a week or a month. Both answers are
 * requested with today's date, and the tab decides which of them is drawn. The answer passes
 * through statisticsOf, whose result feeds the summary card with its ring and bar chart. The card
 * at the bottom shows the current goal and leads to the screen that changes it.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { writeDay } from '@/core/dates';
import { QueryStatus } from '@/session/QueryStatus';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import { HealthSynchroIndicatorMonthly, HealthSynchroIndicatorWeekly } from '@/store/health/actions';
import { selectCurrentGoal, selectCurrentIndicator } from '@/store/health/selectors';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { Card } from '@/ui/cards/Card';
import { MenuCard } from '@/ui/cards/MenuCard';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { TabBar } from '@/ui/lists/TabBar';
import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { BarChart } from './BarChart';
import { type Statistics, statisticsOf } from './statistics';

/**
 * The keys are the values that the period state may take; the titles are what the user sees.
 */
const tabs = [
  { key: 'week', title: 'Semana' },
  { key: 'month', title: 'Mes' },
] as const;

export default function HealthSynchronizationStatsScreen() {
  const navigation = useNavigation();
  const user = useSelector(selectUserId);
  const { id, nombre, meta } = useSelector(selectCurrentIndicator);
  // This value is what the goal card shows, while the bars are measured against the goal inside
  // the indicator. The screens that lead here set the two together.
  const currentGoal = useSelector(selectCurrentGoal);
  // Without an indicator id neither query is enabled, so the 0 put in its place below is not sent.
  const enabled = useParamsGuard(!!id);
  const [period, setPeriod] = useState<'week' | 'month'>('week');

  // The days that met the goal are counted by the server, so another goal needs another answer.
  const key = [user, id, meta?.id];
  // The week and the month are both asked for whichever tab is selected, so changing the tab
  // merely switches between two queries. The date is written when the request is made, not when
  // the screen is drawn.
  const week = useQuery(key, () => request(HealthSynchroIndicatorWeekly(id ?? 0, user, writeDay(dayjs()))), {
    enabled,
  });
  const month = useQuery(key, () => request(HealthSynchroIndicatorMonthly(id ?? 0, user, writeDay(dayjs()))), {
    enabled,
  });
  // The status line follows the selected tab too: a failure of the month does not show while the
  // week is open.
  const query = period === 'week' ? week : month;

  // The summary waits for data. An indicator without a goal is measured against 0, so a day of
  // zero or more counts as reached.
  return (
    <Page title={nombre ?? ''}>
      <TabBar flush tabs={tabs} selected={period} onSelect={setPeriod} />
      <QueryStatus query={query} />
      {query.data && <Summary isSteps={nombre === 'Pasos'} {...statisticsOf(query.data, meta?.valor ?? 0)} />}
      <MenuCard
        title={`Meta de ${nombre}`}
        text={String(currentGoal)}
        onPress={() => navigation.navigate('HealthSynchronizationGoalsScreen')}
      />
    </Page>
  );
}

/**
 * Takes the result of statisticsOf spread into props, so a field renamed there must be renamed
 * here. Indicators other than steps get the sleep icon, and their total is marked as an average.
 */
const Summary = ({ isSteps, total, name, ring, chart }: Statistics & { isSteps: boolean }) => (
  <Card>
    <Row>
      <Column>
        <Row>
          <Drawing name={isSteps ? 'ShoePrints' : 'ZZZ'} width={20} height={20} color={Colors.HalboCeleste} />
          <Txt variant="subtitle" tone="info">
            {total}
            {isSteps ? ' pasos' : ' (Promedio)'}
          </Txt>
        </Row>
        <Txt variant="small">{name}</Txt>
      </Column>
      <HalboCircleProgressBar
        {...ring}
        size={W <= 350 ? 74 : 80}
        strokeWidth={10}
        duration={2000}
        color={Colors.HalboVerdeMedio}
        backgroundColor={Colors.HalboGrisPlata}
      />
    </Row>
    <BarChart {...chart} />
  </Card>
);
