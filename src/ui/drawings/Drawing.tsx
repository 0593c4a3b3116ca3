import { useSyncExternalStore } from 'react';
import { type DimensionValue, View } from 'react-native';
import { first } from './first';
import { type Group, groups, type Pictures } from './groups';
import { icon, type icons } from './icons';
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
} satisfies { [R in Group]: () => Promise<{ default: Pictures<R> }> };

const names = Object.keys(groups) as Group[];
const groupOf = new Map(names.flatMap((group) => groups[group].names.map((name): [string, Group] => [name, group])));
const fetched: { [R in Group]?: Partial<Pictures> } = {};

/** The pictures of a group, once they are there. A group that couldn't be fetched is asked for again when next shown. */
const usePictures = (group?: Group) =>
  useSyncExternalStore(
    (arrived) => {
      if (group && !fetched[group]) {
        fetchers[group]().then(
          (module) => {
            fetched[group] = module.default;
            arrived();
          },
          () => {},
        );
      }
      return () => {};
    },
    () => group && fetched[group],
  );

/** Every icon, logo and picture of the app, by its name. */
export function Drawing({ name, width, height, color, label }: Props) {
  const group = groupOf.get(name);
  const pictures = usePictures(group);
  const { w, h, art } = group
    ? { w: groups[group].sheet[0], h: groups[group].sheet[1], art: pictures?.[name as Picture] }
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
