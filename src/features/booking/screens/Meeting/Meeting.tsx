import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { fontSize, W } from '@/ui/theme/window';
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

/** The door to a new booking, to what doctors have ordered, and to the patient's own appointments. */
export const Meeting = (destinations: Destinations) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={styles.band}>
      <HalboText role="heading" text="Citas" textType={HalboTextType.MEDIUM} textStyle={styles.title} />
    </View>
    {sections.map(([title, tiles]) => (
      <View key={title} style={styles.section}>
        <View style={styles.head}>
          <View style={styles.bar} />
          <HalboText role="heading" text={title} textType={HalboTextType.MEDIUM} textStyle={styles.subtitle} />
        </View>
        <View style={styles.tiles}>
          {tiles.map(([text, picture, destination]) => (
            <Pressable
              key={destination}
              role="button"
              aria-label={text.replace(/\s+/g, ' ')}
              onPress={destinations[destination]}
              style={({ pressed }) => [sharedStyles.shadow, styles.tile, pressed && styles.pressed]}
            >
              <HalboText text={text} textType={HalboTextType.MEDIUM} textStyle={styles.text} style={styles.words} />
              <Drawing name={picture} width={side} height={side} />
            </Pressable>
          ))}
        </View>
      </View>
    ))}
  </ScrollView>
);

const side = 0.1 * W;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { paddingBottom: 24 },
  band: { paddingHorizontal: 0.045 * W, paddingVertical: 8, backgroundColor: Colors.HalboHeader },
  title: { fontSize: fontSize(0.06) },
  section: { gap: 14, marginTop: 20, paddingHorizontal: 0.045 * W },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 4, height: 22, borderRadius: 2, backgroundColor: Colors.HalboCeleste },
  subtitle: { fontSize: fontSize(0.05) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '48%',
    minHeight: 0.296 * W,
    paddingHorizontal: 10,
    paddingVertical: 10,
    borderRadius: rounded,
  },
  pressed: { opacity: 0.5 },
  words: { flex: 1 },
  text: { fontSize: fontSize(0.033) },
});
