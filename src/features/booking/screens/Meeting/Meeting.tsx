import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { gap } from '@/ui/theme/styles';
import type { Destinations } from './useMeetingAction';

type Tile = [text: string, picture: DrawingName, destination: keyof Destinations];

const sections: [title: string, tiles: Tile[]][] = [
  [
    'Servicios',
    [
      ['Consulta \nmédica', 'Consulta1', 'openPatients'],
      ['Laboratorio', 'Laboratorio2', 'openLaboratory'],
      ['Imágenes y\nprocedimientos', 'ImagenesPro1', 'openImages'],
      ['Terapia física', 'Terapia1', 'openTherapies'],
      ['Recetas\nmédicas', 'Recetas1', 'openPrescriptions'],
      ['Orden externa', 'OrdenExterna1', 'openExternalOrders'],
    ],
  ],
  [
    'Mis citas',
    [
      ['Próximas \ncitas', 'Calendario', 'openUpcoming'],
      ['Historial \nde citas', 'Reloj', 'openHistory'],
    ],
  ],
];

/** The hub of new bookings, of what doctors have ordered, and of the patient's own appointments. */
export const Meeting = (destinations: Destinations) => (
  <Page title="Citas">
    {sections.map(([title, tiles]) => (
      <Fragment key={title}>
        <SectionHead title={title} />
        <View style={styles.tiles}>
          {tiles.map(([text, picture, destination]) => (
            <Card
              key={destination}
              label={text.replace(/\s+/g, ' ')}
              onPress={destinations[destination]}
              style={styles.tile}
            >
              <Drawing name={picture} width={48} height={48} />
              <Txt variant="small" bold center>
                {text}
              </Txt>
            </Card>
          ))}
        </View>
      </Fragment>
    ))}
  </Page>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  tile: { flexGrow: 1, flexBasis: '45%', alignItems: 'center' },
});
