/*
 * Draws the objects that scenes are furnished with, from gifts and bottles to a house and a
 * scooter. Apart from Cap they take a Spot and pass it on to At or Sheet, and that choice fixes
 * the origin: in At the paths are drawn around 0, 0, while the ones built on Sheet hang from their
 * top left corner. Overlaps are deliberate, since a shape painted later hides the ends and seams
 * of those before it.
 */
import type { ReactNode } from 'react';
import { At, blue, coral, dusk, ink, Line, leaf, pale, Sheet, type Spot, sky, sun, white } from './parts';
import { Circle, G, Path, Rect } from './svg';

// Things that stand grow from their foot, at 0, 0; the others lie around their middle.

export const Gift = ({ open, ...spot }: Spot & { open?: boolean }) => (
  <At {...spot}>
    <Rect x={-32} y={-46} width={64} height={46} rx={5} fill={blue} />
    <Rect x={-6} y={-46} width={12} height={46} fill={sun} />
    <Path d="M-32 -46H32V-40H-32Z" fill={ink} opacity={0.12} />
    <G transform={open ? 'translate(-10 -26) rotate(-22)' : 'translate(0 0)'}>
      <Rect x={-37} y={-58} width={74} height={14} rx={4} fill={sky} />
      <Rect x={-6} y={-58} width={12} height={14} fill={sun} />
      <Line
        d="M0 -59C-8 -78 -26 -74 -20 -64C-17 -59 -8 -59 0 -59C8 -78 26 -74 20 -64C17 -59 8 -59 0 -59"
        color={sun}
        width={5}
      />
    </G>
  </At>
);

/**
 * The cap is painted twice, white and then a thin layer of ink, which tints it light grey so that
 * it stands out from white.
 */
export const Bottle = (spot: Spot) => (
  <At {...spot}>
    <Rect x={-20} y={-52} width={40} height={52} rx={7} fill={sun} />
    <Rect x={-17} y={-66} width={34} height={13} rx={4} fill={white} />
    <Rect x={-17} y={-66} width={34} height={13} rx={4} fill={ink} opacity={0.1} />
    <Rect x={-20} y={-40} width={40} height={28} fill={white} />
    <Line d="M0 -33v14M-7 -26h14" color={coral} width={4.5} />
  </At>
);

/**
 * A white stroke 16 long and 14 wide has round ends, which makes a capsule from -15 to 15. The
 * path then covers exactly its left half, so the color prop changes that half only.
 */
export const Pill = ({ color = coral, ...spot }: Spot & { color?: string }) => (
  <At {...spot}>
    <Line d="M-8 0H8" color={white} width={14} />
    <Path d="M0 -7H-8a7 7 0 0 0 0 14H0Z" fill={color} />
  </At>
);

/** Blood, water and other samples in their stand. */
export const Tubes = (spot: Spot) => (
  <At {...spot}>
    {[coral, sky, sun].map((color, i) => (
      <At key={color} x={i * 20 - 20} y={-58}>
        <Path d="M-7 0H7V41A7 7 0 0 1 -7 41Z" fill={white} />
        <Path d="M-7 20H7V41A7 7 0 0 1 -7 41Z" fill={color} />
        <Line d="M-6 0H6" color={dusk} width={4} />
      </At>
    ))}
    <Rect x={-36} y={-38} width={72} height={8} rx={4} fill={blue} />
    <Path d="M-36 -34h7V0h-7ZM29 -34h7V0h-7Z" fill={blue} />
    <Rect x={-40} y={-7} width={80} height={8} rx={4} fill={blue} />
  </At>
);

/**
 * Tube, eyepiece and lens share one group turned by -20 degrees around -4, -50, so they tilt
 * together while foot and stage stay level. The curved arm comes first and disappears behind them.
 */
export const Microscope = (spot: Spot) => (
  <At {...spot}>
    <Line d="M6 -52C34 -48 36 -16 12 -8" color={blue} width={9} />
    <Rect x={-26} y={-9} width={54} height={9} rx={4.5} fill={dusk} />
    <Rect x={-26} y={-25} width={32} height={6} rx={3} fill={dusk} />
    <G transform="translate(-4 -50) rotate(-20)">
      <Rect x={-8} y={-20} width={16} height={32} rx={4} fill={sky} />
      <Rect x={-5} y={12} width={10} height={9} rx={2} fill={dusk} />
      <Rect x={-6} y={-29} width={12} height={10} rx={3} fill={dusk} />
    </G>
  </At>
);

/** A chest on the light box. */
export const Film = (spot: Spot) => (
  <Sheet w={66} h={80} color={dusk} {...spot}>
    <Line d="M33 14V66" color={pale} width={5} />
    <Line
      d="M28 24C16 22 12 30 13 36M38 24C50 22 54 30 53 36M28 36C16 34 12 42 13 48M38 36C50 34 54 42 53 48M28 48C18 47 14 54 15 60M38 48C48 47 52 54 51 60"
      color={sky}
      width={4}
    />
  </Sheet>
);

/**
 * Both hands are one stroke with its bend at the centre, which keeps the joint round. They are 12
 * and about 10 long and stay within the face, whose radius is 20.
 */
export const Clock = (spot: Spot) => (
  <At {...spot}>
    <Circle cx={1} cy={4} r={26} fill={ink} opacity={0.08} />
    <Circle cx={0} cy={0} r={26} fill={blue} />
    <Circle cx={0} cy={0} r={20} fill={white} />
    <Line d="M0 -12V0L9 5" width={3.5} />
  </At>
);

/**
 * One outline for both the shadow and the tooth, so the two cannot drift apart.
 */
const tooth =
  'M0 -24C-10 -32 -28 -28 -26 -8C-25 6 -20 8 -18 22C-16 34 -8 32 -6 20C-5 12 5 12 6 20C8 32 16 34 18 22C20 8 25 6 26 -8C28 -28 10 -32 0 -24Z';
/**
 * The shadow is the same outline moved by 1, 4 and must come first, or it would darken the white.
 */
export const Tooth = (spot: Spot) => (
  <At {...spot}>
    <Path d={tooth} fill={ink} opacity={0.1} transform="translate(1 4)" />
    <Path d={tooth} fill={white} />
    <Line d="M-18 -10C-18 -18 -14 -20 -9 -20" color={pale} width={4} />
  </At>
);

/**
 * Reaches from 20 above the origin to 18 below, so x and y give roughly its middle. The highlight
 * stays white whatever colour is passed.
 */
export const Heart = ({ color = coral, ...spot }: Spot & { color?: string }) => (
  <At {...spot}>
    <Path d="M0 18C-30 0 -22 -20 -10 -20C-4 -20 -1 -16 0 -12C1 -16 4 -20 10 -20C22 -20 30 0 0 18Z" fill={color} />
    <Line d="M-13 -8C-13 -12 -11 -14 -8 -14" color={white} opacity={0.7} />
  </At>
);

/**
 * Placed by its top left corner, so a negative turn lifts the right side and leaves that corner
 * where it is. At size 2 it measures 152 by 96.
 */
export const BankCard = (spot: Spot) => (
  <Sheet w={76} h={48} r={7} color={sky} {...spot}>
    <Rect y={9} width={76} height={9} fill={dusk} />
    <Rect x={9} y={26} width={14} height={10} rx={3} fill={sun} />
    <Line d="M32 31h12M51 31h14" color={white} width={4} />
  </Sheet>
);

/**
 * The handle begins at 16, 16, about 22.6 from the centre and so under the rim of radius 24.
 * Painted after the rim, its round end would show on it.
 */
export const Glass = (spot: Spot) => (
  <At {...spot}>
    <Line d="M16 16L34 34" color={dusk} width={10} />
    <Circle cx={0} cy={0} r={24} fill={blue} />
    <Circle cx={0} cy={0} r={17} fill={white} />
    <Line d="M-9 -2C-9 -7 -6 -10 -1 -10" color={sky} width={3.5} />
  </At>
);

/**
 * The clapper is centred on the lower edge at 20 and painted before the body, so only its lower
 * half shows. The knob on top comes last and lies over the body.
 */
export const Bell = (spot: Spot) => (
  <At {...spot}>
    <Circle cx={0} cy={20} r={7} fill={dusk} />
    <Path
      d="M0 -28C18 -28 20 -14 20 -2C20 8 28 12 28 18Q28 20 25 20H-25Q-28 20 -28 18C-28 12 -20 8 -20 -2C-20 -14 -18 -28 0 -28Z"
      fill={sun}
    />
    <Line d="M-11 -4C-11 -14 -8 -18 -3 -19" color={white} width={3.5} opacity={0.8} />
    <Circle cx={0} cy={-29} r={4} fill={dusk} />
  </At>
);

/**
 * Stands on 0, 0 and rises to about 124, so at size 1.25 on the floor the ridge is near y 56. The
 * roof comes down to -68 and covers the top of the wall, which ends at -80.
 */
export const House = (spot: Spot) => (
  <At {...spot}>
    <Rect x={-48} y={-80} width={96} height={80} fill={white} />
    <Path d="M-62 -74L-6 -122Q0 -127 6 -122L62 -74Q64 -68 58 -68H-58Q-64 -68 -62 -74Z" fill={blue} />
    <Path d="M8 0V-42a6 6 0 0 1 6 -6H32a6 6 0 0 1 6 6V0Z" fill={sun} />
    <Circle cx={31} cy={-22} r={2.5} fill={ink} />
    <Rect x={-34} y={-48} width={28} height={26} rx={4} fill={pale} />
    <Line d="M-20 -48v26M-34 -35h28" color={white} />
    <Circle cx={0} cy={-92} r={8} fill={white} />
  </At>
);

/**
 * Takes no Spot because it is drawn in the coordinates of a head at 0, 0. As a child of Person it
 * is painted after the hair and moves and scales with the wearer. The peak runs out to 25 on the
 * right, the way the scooter faces.
 */
export const Cap = () => (
  <>
    <Path d="M-18 -5C-19 -27 19 -27 18 -5Z" fill={blue} />
    <Line d="M-17 -5H25" color={dusk} width={4} />
  </>
);

/** What the courier brings. */
export const Parcel = (spot: Spot) => (
  <At {...spot}>
    <Path d="M-20 -44H20L23 -3Q23 0 20 0H-20Q-23 0 -23 -3Z" fill={white} />
    <Path d="M-20 -44H20L21 -34H-21Z" fill={pale} />
    <Line d="M-9 -40V-48a9 9 0 0 1 18 0V-40" color={blue} width={3.5} />
    <Line d="M0 -26v16M-8 -18h16" color={coral} width={5} />
  </At>
);

/**
 * Children are painted first, so the body and seat hide the rider's lower edge and whatever else
 * reaches down there. They use the scooter's coordinates and scale: a rider of 0.82 on a scooter
 * of 1.3 comes out at about 1.07. The wheels have radius 13 and their centres at -13, so they
 * touch the ground at 0.
 */
export const Scooter = ({ children, ...spot }: Spot & { children?: ReactNode }) => (
  <At {...spot}>
    {children}
    <Path
      d="M-56 -26H-16C-8 -26 -4 -16 4 -16H24L34 -60H42L44 -14C44 -8 40 -8 34 -8H-44C-58 -8 -60 -18 -56 -26Z"
      fill={blue}
    />
    <Line d="M38 -58L36 -70L28 -74" width={5} />
    <Rect x={-46} y={-34} width={34} height={9} rx={4.5} fill={ink} />
    <Circle cx={41} cy={-50} r={5} fill={sun} />
    {[-40, 40].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={-13} r={13} fill={ink} />
        <Circle cx={x} cy={-13} r={6} fill={pale} />
      </G>
    ))}
  </At>
);

/**
 * The bow's ends run down to -4, past the body's top edge at -6, and the body painted over them
 * hides the joint.
 */
export const Padlock = (spot: Spot) => (
  <At {...spot}>
    <Line d="M-12 -4V-14a12 12 0 0 1 24 0V-4" color={dusk} width={6} />
    <Rect x={-21} y={-6} width={42} height={34} rx={8} fill={sun} />
    <Circle cx={0} cy={8} r={4.5} fill={ink} />
    <Line d="M0 9V16" width={4} />
  </At>
);

/**
 * The ribbons start at 0, behind the disc, which spans -28 to 16; only their lower ends, down to
 * 36, remain in view.
 */
export const Medal = (spot: Spot) => (
  <At {...spot}>
    <Path d="M-12 0L-18 34L-8 28L0 36V0ZM12 0L18 34L8 28L0 36V0Z" fill={blue} />
    <Circle cx={0} cy={-6} r={22} fill={sun} />
    <Circle cx={0} cy={-6} r={15} fill={white} opacity={0.45} />
    <Path d="M0 -17L3.4 -9.7L11.4 -8.7L5.5 -3.2L7 4.7L0 0.8L-7 4.7L-5.5 -3.2L-11.4 -8.7L-3.4 -9.7Z" fill={white} />
  </At>
);

/**
 * The origin is the tip, not the middle, so x and y name the spot being pointed at. The head
 * reaches 56 above it: at y 100 and size 1.1 the top lies at 38.4.
 */
export const Pin = ({ color = coral, ...spot }: Spot & { color?: string }) => (
  <At {...spot}>
    <Path d="M0 0C-14 -18 -20 -26 -20 -36A20 20 0 0 1 20 -36C20 -26 14 -18 0 0Z" fill={color} />
    <Circle cx={0} cy={-36} r={8} fill={white} />
  </At>
);

/** Small things in the air when there is something to be glad about. */
export const Confetti = (spot: Spot) => (
  <At {...spot}>
    <Line d="M-96 -30l6 -8M-52 -58l-4 -9M54 -56l8 -5M98 -22l7 6" color={sun} width={4.5} />
    <Line d="M-80 -52l9 3M84 -46l-2 9M-20 -72l8 2" color={coral} width={4.5} />
    <Line d="M-108 -4h0.1M28 -72h0.1M-66 -30h0.1M72 -24h0.1" color={leaf} width={6} />
    <Line d="M108 -42h0.1M-36 -48h0.1M50 -34h0.1" color={blue} width={6} />
  </At>
);

/**
 * The tail starts 4 inside the sheet so that no seam shows, and hangs 9 below it: with the default
 * h of 36 it goes from 32 to 45. That extra length is not part of h, so leave room for it.
 * Children count from the top left corner; in a bubble of 64 by 44 the middle is 32, 22.
 */
export const Bubble = ({
  w = 56,
  h = 36,
  children,
  ...spot
}: Spot & { w?: number; h?: number; children?: ReactNode }) => (
  <Sheet w={w} h={h} r={12} {...spot}>
    <Path d={`M12 ${h - 4}L8 ${h + 9}L28 ${h - 4}Z`} fill={white} />
    {children}
  </Sheet>
);
