import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { first } from '@/ui/drawings/first';
import { GiftPicture } from '@/ui/drawings/GiftPicture';
import { groups } from '@/ui/drawings/groups';
import { icons } from '@/ui/drawings/icons';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import type { Exhibits } from './exhibits';

type Props = { names: readonly string[]; width: number; height?: number };

/** Beside each other at the size they are used at, so that a newcomer from another hand would show. */
const Sheet = ({ names, width, height = width }: Props) => (
  <View style={styles.sheet}>
    {(names as readonly DrawingName[]).map((name) => (
      <View key={name} style={[styles.cell, { width: Math.max(width, 114) }]}>
        <View style={/White$|_w$/.test(name) && styles.dark}>
          <Drawing name={name} width={width} height={height} />
        </View>
        <HalboText text={name} textType="book" textStyle={styles.name} />
      </View>
    ))}
  </View>
);

const gift = (open: boolean) => (
  <View style={{ width: 280, height: 220 }}>
    <GiftPicture open={open} />
  </View>
);

const onDisc = (name: string) => 'disc' in icons[name as keyof typeof icons];
const names = Object.keys(icons);

export const drawings: Exhibits = {
  Drawing: {
    'icons, in any color': <Sheet names={names.filter((name) => !onDisc(name))} width={24} />,
    'icons that stand as pictures': <Sheet names={names.filter(onDisc)} width={55} />,
    'there from the first load': <Sheet names={Object.keys(first)} width={160} />,
    ...Object.fromEntries(
      Object.entries(groups).map(([group, { sheet, names }]) => {
        const width = Math.min(sheet[0], 170);
        return [group, <Sheet key={group} names={names} width={width} height={(width / sheet[0]) * sheet[1]} />];
      }),
    ),
  },
  GiftPicture: { closed: gift(false), open: gift(true) },
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 16 },
  cell: { alignItems: 'center', gap: 4 },
  dark: { backgroundColor: Colors.HalboCeleste },
  name: { fontSize: 10, textAlign: 'center' },
});
