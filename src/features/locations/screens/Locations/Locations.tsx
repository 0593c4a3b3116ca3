import { StyleSheet, View } from 'react-native';
import { CentreCard } from '@/features/booking/parts/CentreCard';
import { QueryStatus } from '@/session/QueryStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import { MapPanel } from '@/ui/maps/MapPanel';
import { markersOf } from './centres';
import type { LocationsProps } from './useLocationsAction';

export function Locations({ query, nearby, ...props }: LocationsProps) {
  const centres = query.data;
  return (
    <Page title="Ubicaciones" scroll={false}>
      <MapPanel
        style={styles.half}
        target={props.target}
        markers={centres && markersOf(centres)}
        userPosition={props.userPosition}
        onLocate={props.locate}
        onMoved={props.keepMapStill}
        control={
          <CardButton
            kind="secondary"
            text={nearby ? 'Muéstrame todos' : 'Mostrar cercanos'}
            disabled={props.locating}
            onPress={props.toggle}
            style={styles.toggle}
          />
        }
      />
      <View style={styles.half}>
        <List
          items={centres}
          keyOf={({ idCentro }, place) => idCentro || place}
          renderItem={(centre) => <CentreCard centre={centre} button="Agendar" onPress={() => props.book(centre)} />}
          empty={
            <EmptyState
              text={nearby ? 'No hay centrales médicas cerca de ti.' : 'No hay centrales médicas disponibles.'}
            />
          }
          footer={<QueryStatus query={query} />}
        />
      </View>
      {props.permissionNotice}
    </Page>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  toggle: { borderRadius: 22 },
});
