/*
 * Supplies the palette, strokes, icons, people and sheets from which pictures are put together.
 * Placement goes through At, which opens a local coordinate system: what is nested inside is
 * measured from there, so sizes multiply and turns add up on the way down. Nothing here keeps
 * state, and there is no layer setting, so the order of elements alone decides what covers what.
 * scene lays the finished art over the ground, and the drawing primitives come from ./svg, which
 * has a separate version for the browser.
 */
import type { ElementType, ReactNode } from 'react';
import { Colors } from '@/ui/theme/colors';
import { Circle, Ellipse, G, Path, Rect, shapes } from './svg';

/**
 * The theme is read once on import, so a colour changed while the app runs does not reach these
 * constants.
 */
export const ink = Colors.HalboAzul;
export const blue = Colors.HalboCeleste;
export const sky = Colors.HalboMasCeleste;
export const pale = Colors.HalboCelesteClaro;
export const mist = Colors.HalboCelesteClaroBlanco;
export const white = Colors.HalboBlanco;
export const sun = Colors.HalboAmarillo;
export const coral = Colors.ErrorBackground;
export const leaf = Colors.HalboVerdeMedio;
export const lilac = Colors.HalboPurple;
export const dusk = Colors.HalboBackgroundCalendar;

/**
 * The keys become the permitted values of Look, so a tone added here can be used at once.
 */
const skins = { light: '#F8D0B4', tan: '#E5AC84', brown: '#B97B54', deep: '#8B5A3C' };
const hairs = { black: '#1F2233', brown: '#5B3A2E', red: '#A85B35', grey: '#C9CED6' };

/**
 * Applied as scale, then turn, then move. With x 10 and size 2 a point at 5, 0 lands on 20, 0;
 * with flip it lands on 0, 0. The turn is in degrees, clockwise when positive.
 */
export type Spot = { x?: number; y?: number; size?: number; flip?: boolean; turn?: number };

/** Puts a part somewhere on the sheet, turned and mirrored around its own 0, 0. */
export const At = ({ x = 0, y = 0, size = 1, flip, turn = 0, children }: Spot & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${flip ? -size : size} ${size})`}>{children}</G>
);

/** Every line of every drawing: one weight, round ends. */
export const Line = ({
  d,
  color = ink,
  width = 2.5,
  opacity = 1,
}: {
  d: string;
  color?: string;
  /**
   * Measured in local units, so it grows with the surrounding At: 2.5 inside size 2 is drawn 5
   * wide.
   */
  width?: number;
  opacity?: number;
}) => (
  <Path
    d={d}
    fill="none"
    stroke={color}
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
    opacity={opacity}
  />
);

/**
 * Tag name, attributes, then anything else; Shapes reads only the first two.
 */
type Shape = readonly [string, Record<string, unknown>, ...unknown[]];
export type Icon = { node: readonly Shape[] };

/**
 * Turns icon data into elements. The key is taken out of the attributes because React wants it
 * passed directly, not spread, and it must be unique within one icon. Colours and widths follow
 * the spread, so they win over values the icon brings along.
 */
const Shapes = ({ of, fill, stroke, width }: { of: readonly Shape[]; fill: string; stroke: string; width: number }) =>
  of.map(([tag, { key, ...shape }]) => {
    // The cast hides a lookup that can fail: a tag outside the six in shapes gives undefined,
    // which React cannot render. An icon with another tag needs that shape in both svg files
    // first.
    const Tag = shapes[tag as keyof typeof shapes] as ElementType;
    return (
      <Tag
        key={String(key)}
        {...shape}
        fill={fill}
        stroke={stroke}
        strokeWidth={width}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    );
  });

/**
 * body holds indexes into icon.node, and each must exist. With [0] on an icon of three shapes,
 * shape 0 is painted first in the full colour, then 1 and 2 over it with white lines. An empty
 * list still counts as a body, so the whole icon gets white lines on a filled ground.
 */
type GlyphProps = { icon: Icon; color: string; width?: number; body?: readonly number[] };

/** An icon on its 24 by 24 sheet: lines, or a filled body (its shapes by their place) with the other shapes in white on it. */
export const Glyph = ({ icon: { node }, color, width = 2, body }: GlyphProps) =>
  body ? (
    <>
      <Shapes of={body.map((i) => node[i]!)} fill={color} stroke={color} width={width} />
      <Shapes of={node.filter((_, i) => !body.includes(i))} fill={color} stroke={white} width={width} />
    </>
  ) : (
    <Shapes of={node} fill="none" stroke={color} width={width} />
  );

/** A round mark with an icon: done, missing, loved. */
export const Badge = ({
  icon,
  color = blue,
  on = white,
  ...spot
}: Spot & { icon: Icon; color?: string; on?: string }) => (
  <At {...spot}>
    <Circle cx={1} cy={3} r={17} fill={ink} opacity={0.08} />
    <Circle cx={0} cy={0} r={17} fill={color} />
    <G transform="translate(-10.8 -10.8) scale(0.9)">
      <Glyph icon={icon} color={on} width={2.6} />
    </G>
  </At>
);

/**
 * Each cut is a pair around the head's centre. Person paints the first path before the torso, so
 * it falls behind neck and shoulders; Head paints the second last, over the face.
 */
const cuts = {
  short: [
    '',
    'M-17 1C-20 -13 -13 -24 1 -23C15 -23 20 -12 17 1C16 -4 14 -8 11 -10C4 -6 -6 -7 -11 -11C-14 -8 -16 -4 -17 1Z',
  ],
  long: [
    'M-20 -3C-21 -29 21 -29 20 -3C20 10 24 16 23 26C22 34 10 34 8 27H-8C-10 34 -22 34 -23 26C-24 16 -20 10 -20 -3Z',
    'M-17.5 6C-20 -12 -13 -21 -3 -22C10 -24 20 -14 17.5 6C15 0 9 -4 6 -12C0 -4 -13 -2 -17.5 6Z',
  ],
  bun: [
    'M0 -37a9 9 0 1 1 -0.1 0ZM-18 4C-22 -28 22 -28 18 4Z',
    'M-17 1C-19 -16 -9 -22 0 -22C9 -22 19 -16 17 1C14 -6 8 -11 0 -12C-8 -11 -14 -6 -17 1Z',
  ],
  curly: [
    'M-14 -14a9 9 0 0 1 8 -10a10 10 0 0 1 15 1a9 9 0 0 1 9 10a9 9 0 0 1 4 13a9 9 0 0 1 -4 13a7 7 0 0 1 -8 5H-10a7 7 0 0 1 -9 -5a9 9 0 0 1 -3 -13a9 9 0 0 1 8 -14Z',
    'M-17 2C-19 -14 -8 -20 0 -20C9 -20 19 -14 17 2C16 -5 13 -8 10 -8C8 -12 2 -12 0 -9C-3 -12 -8 -12 -10 -8C-14 -8 -16 -4 -17 2Z',
  ],
  bald: ['M-18 5C-22 -3 -19 -11 -14 -12H14C19 -11 22 -3 18 5Z', ''],
} as const;

/**
 * Everything is optional: Person and Head fill in the same defaults for skin, hair and cut.
 */
export type Look = {
  skin?: keyof typeof skins;
  hair?: keyof typeof hairs;
  cut?: keyof typeof cuts;
  /** The shirt, or what shows under a doctor's coat. */
  wears?: string;
  /**
   * Turns torso and sleeves white and leaves the colour of the clothes visible only in the neck
   * opening.
   */
  coat?: boolean;
  glasses?: boolean;
};

/**
 * Paints ears, face, eyes, glasses and front hair in that order. Long hair leaves the ears out.
 * Used without Person, a head lacks the back half of its cut.
 */
export const Head = ({ skin = 'light', hair = 'brown', cut = 'short', glasses }: Look) => (
  <>
    {cut !== 'long' && <Path d="M-16 -1.5a3.6 3.6 0 1 0 0 7ZM16 -1.5a3.6 3.6 0 1 1 0 7Z" fill={skins[skin]} />}
    <Ellipse cx={0} cy={0} rx={16.5} ry={18} fill={skins[skin]} />
    <Path d="M-13 7a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M7 7a3 3 0 1 0 6 0a3 3 0 1 0 -6 0" fill={coral} opacity={0.25} />
    <Circle cx={-6} cy={1.5} r={1.7} fill={ink} />
    <Circle cx={6} cy={1.5} r={1.7} fill={ink} />
    <Line d="M-4.5 8Q0 12 4.5 8" width={1.8} />
    {glasses && (
      <Line
        d="M-10.5 1.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0M1.5 1.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0M-1.5 1.5h3"
        width={1.4}
      />
    )}
    <Path d={cuts[cut][1]} fill={hairs[hair]} />
  </>
);

/** What a hand does: where the elbow points and where the hand ends. */
const reaches = {
  rest: [34, 62, 26, 84],
  hip: [44, 60, 24, 78],
  hold: [38, 66, 11, 66],
  give: [40, 64, 54, 36],
  wave: [48, 34, 43, 2],
} as const;
/**
 * The numbers describe the arm on the right of the picture; Arm mirrors them for the other side.
 */
type Reach = keyof typeof reaches;

/**
 * Paints the whole arm in skin colour first and lays the shorter sleeve over it, so what sticks
 * out becomes the hand.
 */
const Arm = ({ reach, side, color, skin }: { reach: Reach; side: 1 | -1; color: string; skin: string }) => {
  // The elbow is the control point of a quadratic curve: the arm bends towards it without touching
  // it.
  const [ex, ey, hx, hy] = reaches[reach];
  const t = 0.84; // the sleeve ends before the hand
  // The point at share t of the way from a to b.
  const on = (a: number, b: number) => a + (b - a) * t;
  // Splits the arm's curve at t by repeated interpolation, so the sleeve follows the same bend
  // exactly. For "give" the control point becomes 36.96, 60.16 and the sleeve ends at 49.39,
  // 43.63, short of the hand at 54, 36.
  const sleeve = `M21 40Q${on(21, ex)} ${on(40, ey)} ${on(on(21, ex), on(ex, hx))} ${on(on(40, ey), on(ey, hy))}`;
  // Multiplying the shadow's offset by side cancels the mirroring, so both arms throw their shadow
  // to the right.
  return (
    <At flip={side < 0}>
      <Line d={`M21 40Q${ex} ${ey} ${hx} ${hy}`} color={skin} width={9.5} />
      <At x={0.8 * side} y={2.2}>
        <Line d={sleeve} width={13} opacity={0.1} />
      </At>
      <Line d={sleeve} color={color} width={13} />
    </At>
  );
};

/**
 * The sole lies at 9 and the toe points right. Set at 141, a shoe ends at 150, the height Person
 * counts on for somebody with legs.
 */
const shoe = 'M-8 9v-3q0 -7 8 -7q6 0 10 10Z';

/**
 * Leave y out to put somebody on the floor: at size 1.45 without legs the head goes to 212 - 1.45
 * * 86 = 87.3, at 1.05 with legs to 54.5. A given y replaces this. legs is a colour and also
 * switches the legs on; walks does nothing without it. An arm without a reach is not drawn.
 */
type PersonProps = Look & Spot & { left?: Reach; right?: Reach; legs?: string; walks?: boolean; children?: ReactNode };

/** Somebody on the floor, with legs or from the waist up; his head lies at 0, 0. Children are held in his arms. */
export const Person = ({
  skin = 'light',
  hair = 'brown',
  cut = 'short',
  wears = blue,
  coat,
  glasses,
  left,
  right,
  legs,
  walks,
  children,
  size = 1,
  ...spot
}: PersonProps) => (
  <At y={212 - size * (legs ? 150 : 86)} size={size} {...spot}>
    {legs && (
      <>
        <Line
          d={walks ? 'M-5 78Q-2 110 -24 134M5 78Q26 102 20 141' : 'M-9 78L-10 141M9 78L10 141'}
          color={legs}
          width={15}
        />
        <At x={walks ? -27 : -10} y={walks ? 138 : 141} turn={walks ? 40 : 0} flip>
          <Path d={shoe} fill={ink} />
        </At>
        <At x={walks ? 20 : 10} y={141}>
          <Path d={shoe} fill={ink} />
        </At>
      </>
    )}
    <Path d={cuts[cut][0]} fill={hairs[hair]} />
    <Path
      d="M-20 86C-19 70 -26 62 -26 46C-26 33 -18 27 -7 25H7C18 27 26 33 26 46C26 62 19 70 20 86Z"
      fill={coat ? white : wears}
    />
    {coat && <Path d="M-9 25L0 50L9 25Z" fill={wears} />}
    <Path d="M-7 10H7V25Q0 34 -7 25Z" fill={skins[skin]} />
    <Path d="M-7 15Q0 24 7 15V20Q0 26 -7 20Z" fill={ink} opacity={0.12} />
    {coat && (
      <>
        <Line d="M-9 26L0 50L9 26M0 50V87" color={pale} />
        <Line d="M-12 28C-14 48 -12 54 -8 58M12 28C14 40 13 48 12 54" color={blue} width={2.2} />
        <Circle cx={12} cy={57} r={3.5} fill={sky} />
      </>
    )}
    <Head skin={skin} hair={hair} cut={cut} glasses={glasses} />
    {children}
    {left && <Arm reach={left} side={-1} color={coat ? white : wears} skin={skins[skin]} />}
    {right && <Arm reach={right} side={1} color={coat ? white : wears} skin={skins[skin]} />}
  </At>
);

/** The people of all drawings: who was seen once is met again. */
export const ana: Look = { cut: 'long', wears: coral };
export const luis: Look = { hair: 'red', wears: lilac };
export const rosa: Look = { cut: 'curly', hair: 'black', skin: 'deep', wears: sun };
export const pedro: Look = { cut: 'bald', hair: 'grey', glasses: true, wears: sky };
/**
 * Names no clothes, so Person's default blue shows under the coat.
 */
export const eva: Look = { cut: 'bun', hair: 'black', skin: 'tan', coat: true };
export const marco: Look = { hair: 'black', skin: 'brown', glasses: true, coat: true, wears: leaf };
export const courier: Look = { hair: 'black', skin: 'brown', wears: sky };

/** The soft hill on which every scene stands; its floor lies at 212. */
const Ground = ({ flip }: { flip?: boolean }) => (
  <At x={140} flip={flip}>
    <Path
      d="M-104 212C-136 184 -132 124 -100 92C-66 58 -60 26 -14 18C30 10 52 34 82 54C122 82 136 168 106 212Z"
      fill={mist}
    />
    <Line d="M-122 212H122" color={pale} width={5} />
  </At>
);

/** A picture on its ground, 280 by 220. */
export const scene = (art: ReactNode, flip?: boolean) => (
  <>
    <Ground flip={flip} />
    {art}
  </>
);

/**
 * Grows up from 0, 0 to a height of 70, so y 212 stands it on the floor.
 */
export const Plant = (spot: Spot) => (
  <At {...spot}>
    <Path
      d="M0 0C-4 -22 -24 -26 -30 -44C-10 -44 2 -28 0 0ZM0 0C-8 -30 -8 -52 3 -70C16 -50 12 -24 0 0ZM0 0C6 -16 20 -18 30 -34C32 -14 18 -2 0 0Z"
      fill={leaf}
    />
    <Line
      d="M0 0C-4 -18 -14 -28 -22 -37M0 0C0 -24 2 -40 3 -56M0 0C8 -10 16 -16 24 -25"
      color={white}
      width={1.5}
      opacity={0.6}
    />
  </At>
);

/**
 * The origin is the top left corner, and a turn swings around it. A sheet 64 wide at x 150 and
 * size 1.45 reaches to 242.8. Children are measured from that corner and are not clipped at the
 * edge.
 */
type SheetProps = Spot & { w: number; h: number; r?: number; color?: string; children?: ReactNode };

/** A sheet with rounded corners and a soft shadow: page, card, screen. */
export const Sheet = ({ w, h, r = 8, color = white, children, ...spot }: SheetProps) => (
  <At {...spot}>
    <Rect x={1} y={4} width={w} height={h} rx={r} fill={ink} opacity={0.08} />
    <Rect width={w} height={h} rx={r} fill={color} />
    {children}
  </At>
);

/** Lines of writing, each as wide as it says. */
export const Writing = ({
  x = 0,
  y = 0,
  rows,
  color = pale,
}: {
  x?: number;
  y?: number;
  /**
   * Widths of the lines, set 10 apart: x 16, y 26 and rows 34, 26 give "M16 26h34M16 36h26". Round
   * ends add 2 on both sides.
   */
  rows: number[];
  color?: string;
}) => <Line d={rows.map((w, i) => `M${x} ${y + i * 10}h${w}`).join('')} color={color} width={4} />;

/**
 * The days are strokes only 0.1 long: their round ends turn each into a dot 8 across. Children are
 * painted over them.
 */
export const Calendar = ({ children, ...spot }: Spot & { children?: ReactNode }) => (
  <Sheet w={72} h={72} {...spot}>
    <Path d="M0 20V8a8 8 0 0 1 8 -8H64a8 8 0 0 1 8 8V20Z" fill={blue} />
    <Line d="M20 -5V6M52 -5V6" width={4} />
    <Line
      d="M14 33h0.1M29 33h0.1M43 33h0.1M58 33h0.1M14 46h0.1M29 46h0.1M43 46h0.1M58 46h0.1M14 59h0.1M29 59h0.1M43 59h0.1"
      color={pale}
      width={8}
    />
    {children}
  </Sheet>
);

/**
 * The screen covers 4 to 60 across and 4 to 112 down, but children count from the outer corner, so
 * they must keep clear of the frame themselves.
 */
export const Phone = ({ children, ...spot }: Spot & { children?: ReactNode }) => (
  <Sheet w={64} h={116} r={11} color={ink} {...spot}>
    <Rect x={4} y={4} width={56} height={108} rx={8} fill={white} />
    <Line d="M26 9h12" color={pale} width={3} />
    {children}
  </Sheet>
);

/**
 * The paper runs from 7, 11 to 61, 81; writing has to fit in there. The clip rises 5 above the
 * sheet's own top.
 */
export const Clipboard = ({ children, ...spot }: Spot & { children?: ReactNode }) => (
  <Sheet w={68} h={88} color={sky} {...spot}>
    <Rect x={7} y={11} width={54} height={70} rx={4} fill={white} />
    <Rect x={21} y={-5} width={26} height={13} rx={5} fill={ink} />
    {children}
  </Sheet>
);
