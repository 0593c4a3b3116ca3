import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { Drawing, type DrawingName } from './Drawing';
import { first } from './first';
import { icons } from './icons';
import { rooms } from './rooms';

/** Beside each other at the size they are used at, so that a newcomer from another hand would show. */
const sheet = (name: string, names: readonly string[], width: number, height = width) => ({
  name,
  show: () => (
    <View style={styles.sheet}>
      {(names as readonly DrawingName[]).map((drawing) => (
        <View
          key={drawing}
          style={[styles.cell, { width: Math.max(width, 84) }, drawing.endsWith('White') && styles.dark]}
        >
          <Drawing name={drawing} width={width} height={height} />
          <HalboText text={drawing} textStyle={styles.name} />
        </View>
      ))}
    </View>
  ),
});

const discs = Object.entries(icons)
  .filter(([, row]) => 'disc' in row)
  .map(([name]) => name);

export const exhibits: { name: string; show: () => ReactNode }[] = [
  sheet(
    'icons',
    Object.keys(icons).filter((name) => !discs.includes(name)),
    24,
  ),
  sheet('icons that stand as pictures', discs, 55),
  sheet('first', Object.keys(first), 160),
  ...Object.entries(rooms).map(
    ([
      room,
      {
        sheet: [w, h],
        names,
      },
    ]) => sheet(room, names, w > 200 ? 170 : w, w > 200 ? 134 : h),
  ),
];

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { alignItems: 'center', gap: 4, padding: 2 },
  dark: { backgroundColor: Colors.HalboCeleste },
  name: { fontSize: 9 },
});
