import { useSyncExternalStore } from 'react';
import { type DimensionValue, View } from 'react-native';
import { first } from './first';
import { icon, type icons } from './icons';
import { type Pictures, type Room, rooms } from './rooms';
import { Svg } from './svg';

type Picture = keyof Pictures;
export type DrawingName = keyof typeof icons | keyof typeof first | Picture;

type Props = {
  name: DrawingName;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Of an icon; pictures keep their own colours. */
  color?: string;
  /** What a screen reader says; without it the drawing is decoration and stays silent. */
  label?: string;
};

const fetchers = {
  doctors: () => import('./doctors'),
  appointments: () => import('./appointments'),
  care: () => import('./care'),
  notices: () => import('./notices'),
  offers: () => import('./offers'),
  tiles: () => import('./tiles'),
  brands: () => import('./brands'),
} satisfies { [R in Room]: () => Promise<{ default: Pictures<R> }> };

const names = Object.keys(rooms) as Room[];
const roomOf = new Map(names.flatMap((room) => rooms[room].names.map((name): [string, Room] => [name, room])));
const fetched: { [R in Room]?: Partial<Pictures> } = {};

/** The pictures of a room, once they are there. A room that couldn't be fetched is asked for again when next shown. */
const usePictures = (room?: Room) =>
  useSyncExternalStore(
    (arrived) => {
      if (room && !fetched[room]) {
        fetchers[room]().then(
          (module) => {
            fetched[room] = module.default;
            arrived();
          },
          () => {},
        );
      }
      return () => {};
    },
    () => room && fetched[room],
  );

/** Every icon, logo and picture of the app, by its name. */
export function Drawing({ name, width, height, color, label }: Props) {
  const room = roomOf.get(name);
  const pictures = usePictures(room);
  const { w, h, art } = room
    ? { w: rooms[room].sheet[0], h: rooms[room].sheet[1], art: pictures?.[name as Picture] }
    : name in first
      ? first[name as keyof typeof first]
      : icon(name as keyof typeof icons, color);
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      accessible={!!label}
      aria-hidden={!label || undefined}
      style={{
        width: width ?? (height ? undefined : w),
        height: height ?? (width ? undefined : h),
        aspectRatio: width && height ? undefined : w / h,
      }}
    >
      {art && (
        <Svg width="100%" height="100%" viewBox={`0 0 ${w} ${h}`}>
          {art}
        </Svg>
      )}
    </View>
  );
}
