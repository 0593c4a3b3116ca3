import type { ReactNode } from 'react';
import {
  At,
  ana,
  blue,
  Calendar,
  courier,
  dusk,
  eva,
  ink,
  Line,
  leaf,
  lilac,
  Person,
  Phone,
  Plant,
  pale,
  rosa,
  scene,
  sun,
  white,
} from './parts';
import { Circle, Rect } from './svg';
import { BankCard, Cap, Confetti, Gift, House, Parcel, Scooter } from './things';

/** Two people side by side, arm in arm: an H that smiles. */
export const Mark = ({ color }: { color: string }) => (
  <>
    <Line d="M10 21V47M34 21V47" color={color} width={7.5} />
    <Line d="M10 31Q22 40 34 31" color={color} width={6} />
    <Circle cx={10} cy={8} r={5.6} fill={color} />
    <Circle cx={34} cy={8} r={5.6} fill={color} />
  </>
);

const mi = 'M0 22V2L9 13L18 2V22M26 10V22M26 2.5v0.1';
const halbo =
  'M0 2V22M14 2V22M0 12H14M33 10V22M33 16a6 6 0 1 0 -12 0a6 6 0 1 0 12 0M41 1V22M49 1V22M49 16a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M68 16a6 6 0 1 0 12 0a6 6 0 1 0 -12 0';

const stacked = (mark: string, word: string) => ({
  w: 132,
  h: 120,
  art: (
    <>
      <At x={29} y={2} size={1.7}>
        <Mark color={mark} />
      </At>
      <At x={6} y={94}>
        <Line d={mi} color={word} width={3.8} />
      </At>
      <At x={46} y={94}>
        <Line d={halbo} color={word} width={3.8} />
      </At>
    </>
  ),
});

const banner = (art: ReactNode, flip?: boolean) => ({ w: 280, h: 220, art: scene(art, flip) });

/** Needed before anything else is there: the brand and the introduction. */
export const first = {
  LogoHalboWhite: stacked(white, white),
  Logotipo: stacked(blue, ink),
  LogoHalbo: stacked(blue, ink),
  LogoHorizontal: {
    w: 132,
    h: 56,
    art: (
      <>
        <At x={-2} y={2}>
          <Mark color={blue} />
        </At>
        <At x={48} y={4} size={0.62}>
          <Line d={mi} color={ink} width={4.6} />
        </At>
        <At x={49} y={24}>
          <Line d={halbo} color={ink} width={4} />
        </At>
      </>
    ),
  },
  IntroBanner1: banner(
    <>
      <Plant x={34} y={212} size={0.8} />
      <Phone x={124} y={36} size={1.5}>
        <Rect x={10} y={17} width={44} height={44} rx={6} fill={pale} />
        <Person x={32} y={36} size={0.5} {...eva} />
        <Rect x={8} y={61} width={48} height={20} fill={white} />
        <Line d="M14 70H38M14 79H50" color={pale} width={4} />
        <Rect x={10} y={89} width={44} height={15} rx={5} fill={blue} />
        <Line d="M27 96.5L31 100L38 93.5" color={white} />
      </Phone>
      <Calendar x={204} y={40} size={0.76}>
        <Circle cx={43} cy={46} r={8} fill={sun} />
      </Calendar>
      <BankCard x={196} y={150} size={0.95} turn={-8} />
      <Person x={86} size={0.94} legs={dusk} {...ana} left="hip" right="give" />
    </>,
  ),
  IntroBanner2: banner(
    <>
      <House x={206} y={212} />
      <Scooter x={62} y={212} size={0.86} />
      <Person x={134} size={0.94} legs={ink} {...courier} left="hold" right="hold">
        <Cap />
        <Parcel x={1} y={82} size={0.9} />
      </Person>
    </>,
    true,
  ),
  IntroBanner3: banner(
    <>
      <At x={140} y={84}>
        <Confetti />
      </At>
      <Person x={78} size={0.94} legs={dusk} {...rosa} left="wave" right="rest" />
      <Person x={158} size={0.94} legs={ink} hair="brown" glasses wears={leaf} left="rest" right="wave" />
      <Person
        x={118}
        size={0.62}
        legs={blue}
        cut="bun"
        hair="black"
        skin="brown"
        wears={lilac}
        left="wave"
        right="wave"
      />
      <Gift x={224} y={212} size={0.85} />
    </>,
  ),
} satisfies Record<string, { w: number; h: number; art: ReactNode }>;
