/*
 * Shows a card for steps and one for sleep, with the total and the share of the goal reached. The
 * indicators are loaded for the current user and again when the screen regains focus. Pressing a
 * card puts its indicator and goal in the store and then opens the statistics, which read their
 * subject from the store and not from the route.
 */
import { useNavigation } from '@react-navigation/native';
import { QueryStatus } from '@/session/QueryStatus';
import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import {
  HealthSynchroIndicators,
  HealthSynchroSetCurrentGoal,
  HealthSynchroSetCurrentIndicator,
} from '@/store/health/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { IndicatorId, type Indicators } from '../../data/records';

/**
 * The name is the card's title and also the key by which its indicator is found in the answer, so
 * it must match the server's text exactly. The zero text stands where there is no total.
 */
const cards = [
  { nombre: 'Pasos', id: IndicatorId.steps, zero: '0', icon: 'ShoePrints' },
  { nombre: 'Sueño', id: IndicatorId.sleep, zero: '0h0min', icon: 'ZZZ' },
] as const;
/**
 * Fills in for a kind that the answer lacks, so that its card still shows, with zero and 0%.
 */
const unmeasured = { offline: false, valorTotal: null, meta: null, porcentajeMeta: null };

export default function HealthSynchronizationCardsScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const user = useSelector(selectUserId);
  // The user is part of the key, as the answer belongs to one user.
  const query = useQuery([user], () => request(HealthSynchroIndicators(user)), { refetchOnFocus: true });
  const indicators = query.data;

  const open = (indicator: Indicators) => {
    // Both values go in before the navigation, so that the next screen finds them on its first
    // render. An indicator without a goal sets 0.
    dispatch(HealthSynchroSetCurrentIndicator(indicator));
    dispatch(HealthSynchroSetCurrentGoal(indicator.meta?.valor ?? 0));
    navigation.navigate('HealthSynchronizationStatsScreen');
  };

  return (
    <Page title="Bienestar Halbo" onRefresh={query.refresh} refreshing={query.refreshing}>
      <QueryStatus query={query} />
      {indicators &&
        cards.map(({ nombre, id, zero, icon }) => {
          const found = indicators.find((one) => one.nombre === nombre);
          // The id from the answer wins, and the table's id replaces one that is missing or null.
          // The statistics screen needs an id that isn't 0, so an unmeasured kind can be opened as
          // well.
          const indicator = { ...(found ?? unmeasured), nombre, id: found?.id ?? id };
          return (
            <Card key={nombre} onPress={() => open(indicator)}>
              <Row>
                <Column>
                  <Txt variant="subtitle">{nombre}</Txt>
                </Column>
                <Txt tone="neutral">{indicator.offline ? 'Ayer' : 'Hoy'}</Txt>
                <Drawing name="RightArrowIcon" width={24} height={24} color={Colors.HalboCeleste} />
              </Row>
              <Row>
                <Column>
                  <Txt variant="display" tone="info">
                    {indicator.valorTotal ?? zero}
                  </Txt>
                  <Txt tone="neutral">{indicator.porcentajeMeta ?? 0}% objetivo</Txt>
                </Column>
                <Drawing name={icon} width={48} height={48} color={Colors.HalboCeleste} />
              </Row>
            </Card>
          );
        })}
    </Page>
  );
}
