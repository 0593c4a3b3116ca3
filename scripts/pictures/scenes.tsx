import activity from '@lucide/icons/icons/activity';
import apple from '@lucide/icons/icons/apple';
import baby from '@lucide/icons/icons/baby';
import backpack from '@lucide/icons/icons/backpack';
import bone from '@lucide/icons/icons/bone';
import check from '@lucide/icons/icons/check';
import download from '@lucide/icons/icons/download';
import droplet from '@lucide/icons/icons/droplet';
import dumbbell from '@lucide/icons/icons/dumbbell';
import ear from '@lucide/icons/icons/ear';
import graduationCap from '@lucide/icons/icons/graduation-cap';
import hand from '@lucide/icons/icons/hand';
import logOut from '@lucide/icons/icons/log-out';
import mountain from '@lucide/icons/icons/mountain';
import plane from '@lucide/icons/icons/plane';
import sailboat from '@lucide/icons/icons/sailboat';
import sparkles from '@lucide/icons/icons/sparkles';
import stethoscope from '@lucide/icons/icons/stethoscope';
import sunshine from '@lucide/icons/icons/sun';
import thermometer from '@lucide/icons/icons/thermometer';
import umbrella from '@lucide/icons/icons/umbrella';
import usersRound from '@lucide/icons/icons/users-round';
import venus from '@lucide/icons/icons/venus';
import video from '@lucide/icons/icons/video';
import wind from '@lucide/icons/icons/wind';
import type { ReactNode } from 'react';
import {
  At,
  ana,
  Badge,
  blue,
  Calendar,
  Clipboard,
  coral,
  dusk,
  eva,
  Glyph,
  type Icon,
  Line,
  type Look,
  leaf,
  lilac,
  luis,
  marco,
  mist,
  Person,
  Phone,
  Plant,
  pale,
  pedro,
  rosa,
  scene,
  sky,
  sun,
  Writing,
  white,
} from '@/ui/drawings/parts';
import {
  Bottle,
  Clock,
  Film,
  Gift,
  Heart,
  House,
  Medal,
  Microscope,
  Padlock,
  Parcel,
  Pill,
  Tooth,
  Tubes,
} from '@/ui/drawings/things';
import { Colors } from '@/ui/theme/colors';

/** `scale` is the number of pixels to a unit of the sheet. */
export type Picture = { width: number; height: number; scale: number; art: ReactNode };

const green = Colors.HalboVerdeMuyOscuro;
const pink = Colors.HalboRojoInfo;
const violet = Colors.HalboPurpleDark;
const orange = Colors.HalboYellowBackground;
const tints = [
  pale,
  Colors.HalboRosaClaro,
  Colors.HalboAmarilloLow,
  Colors.HalboPurpleLight,
  Colors.HalboAzulClaroTransparente,
];
const tint = (index: number) => tints[index % tints.length];

const numbered = <T,>(kind: string, first: number, subjects: T[], draw: (subject: T, index: number) => Picture) =>
  Object.fromEntries(subjects.map((subject, index) => [`${kind}-${first + index}`, draw(subject, index)]));

const square = (art: ReactNode, scale = 2): Picture => ({ width: 96, height: 96, scale, art });
const onDisc = (art: ReactNode) =>
  square(
    <>
      <circle cx={48} cy={48} r={47} fill={pale} />
      {art}
    </>,
  );
const symbol = (icon: Icon, color: string) => <Badge icon={icon} color={color} x={48} y={47} size={1.9} />;

const consultation = symbol(stethoscope, blue);
const dentistry = <Tooth x={48} y={48} size={1.05} />;
const therapy = symbol(dumbbell, violet);
const imaging = <Film x={22} y={16} size={0.8} />;

/** In the order of their codes. */
const specialties = [
  () => <Heart x={48} y={51} size={1.45} />,
  () => symbol(hand, orange),
  () => symbol(venus, pink),
  () => consultation,
  () => symbol(apple, green),
  () => dentistry,
  () => symbol(ear, dusk),
  () => symbol(baby, sky),
  () => therapy,
  () => symbol(bone, dusk),
  () => imaging,
];

const services = {
  consulta: consultation,
  videoconsulta: symbol(video, blue),
  laboratorio: <Microscope x={47} y={82} size={0.88} />,
  imagenes: imaging,
  procedimientos: symbol(activity, coral),
  terapia: therapy,
  farmacia: (
    <>
      <Bottle x={42} y={80} size={0.95} />
      <Pill x={68} y={72} />
    </>
  ),
  odontologia: dentistry,
};

const bust = (look: Look) => <Person {...look} x={48} y={42} size={0.95} />;
const categories = {
  m: bust(ana),
  h: bust({ hair: 'black', skin: 'tan' }),
  a: bust({ cut: 'curly', skin: 'brown', wears: leaf }),
  n: symbol(baby, blue),
  am: bust(pedro),
  qz: services.videoconsulta,
  pm: <Gift x={48} y={80} size={0.8} />,
  o: dentistry,
};

const doctors: Look[] = [
  { cut: 'long', skin: 'tan', hair: 'black' },
  { hair: 'grey', glasses: true },
  { cut: 'bun', hair: 'grey', glasses: true, wears: coral },
  { skin: 'tan', hair: 'black', wears: sky },
  { cut: 'curly', skin: 'deep', hair: 'black', wears: sun },
  { hair: 'red', wears: leaf },
  { cut: 'long', hair: 'red', wears: lilac },
  { cut: 'bald', skin: 'brown', hair: 'grey', glasses: true },
  { cut: 'bun', skin: 'brown', hair: 'black', wears: leaf },
  { skin: 'deep', hair: 'black', wears: lilac },
  { cut: 'curly', glasses: true, wears: coral },
  { skin: 'brown', hair: 'black', glasses: true, wears: coral },
  { cut: 'bald', skin: 'tan', hair: 'black', wears: sun },
  { cut: 'long', skin: 'brown', glasses: true, wears: sky },
  { skin: 'tan', hair: 'grey', wears: dusk },
  { cut: 'bun', skin: 'tan', wears: lilac },
];
const portrait = (look: Look, index: number) =>
  square(
    <>
      <rect width={96} height={96} fill={index % 2 ? lilac : pale} />
      <Person {...look} coat x={48} y={41} left="rest" right="rest" />
    </>,
    4,
  );

type Building = { floors: number; windows: number; roof: string; behind: ReactNode };
const hills = (d: string, color: string) => <path d={d} fill={color} />;
const buildings: Building[] = [
  { floors: 4, windows: 3, roof: blue, behind: <rect y={72} width={96} height={24} fill={sky} /> },
  {
    floors: 2,
    windows: 4,
    roof: green,
    behind: (
      <>
        <Plant x={14} y={84} size={0.8} />
        <Plant x={84} y={84} size={0.7} />
      </>
    ),
  },
  { floors: 1, windows: 5, roof: coral, behind: <Clock x={78} y={22} size={0.42} /> },
  {
    floors: 3,
    windows: 4,
    roof: violet,
    behind: <Line d="M0 66q6 -5 12 0t12 0M72 66q6 -5 12 0t12 0M0 75q6 -5 12 0t12 0M72 75q6 -5 12 0t12 0" color={sky} />,
  },
  { floors: 4, windows: 2, roof: dusk, behind: hills('M0 84V58L18 34L48 70L76 28L96 56V84Z', lilac) },
  {
    floors: 2,
    windows: 3,
    roof: orange,
    behind: (
      <>
        <circle cx={78} cy={22} r={8} fill={sun} />
        {hills('M0 84V62Q24 40 48 64Q74 46 96 60V84Z', leaf)}
      </>
    ),
  },
];
const centre = ({ floors, windows, roof, behind }: Building) => {
  const width = windows * 12 + 8;
  const left = 48 - width / 2;
  const top = 66 - floors * 11;
  const panes = Array.from({ length: floors * windows }, (_, i) => ({
    x: left + 6 + (i % windows) * 12,
    y: top + 6 + Math.floor(i / windows) * 11,
  }));
  return square(
    <>
      <rect width={96} height={96} fill={pale} />
      {behind}
      <rect x={left} y={top} width={width} height={84 - top} fill={white} />
      <rect x={left - 3} y={top - 3} width={width + 6} height={5} rx={2.5} fill={roof} />
      <rect x={40} y={top - 15} width={16} height={15} rx={4} fill={roof} />
      <Line d={`M48 ${top - 11.5}v7M44.5 ${top - 8}h7`} color={white} width={2.4} />
      {panes.map((pane) => (
        <rect key={`${pane.x} ${pane.y}`} {...pane} width={8} height={7} rx={1.5} fill={sky} />
      ))}
      <path d="M42 84V75a3 3 0 0 1 3 -3h6a3 3 0 0 1 3 3V84Z" fill={roof} />
      <rect y={84} width={96} height={12} fill={mist} />
    </>,
    4,
  );
};

const shield = (icon: Icon, color: string) =>
  square(
    <>
      <path
        d="M48 8L80 19V46C80 68 66 81 48 89C30 81 16 68 16 46V19Z"
        fill={color}
        stroke={color}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <At x={28} y={25} size={1.67}>
        <Glyph icon={icon} color={white} />
      </At>
    </>,
  );

const child: Look = { cut: 'bun', hair: 'black', skin: 'tan', wears: coral };
const grandmother: Look = { cut: 'bun', hair: 'grey', glasses: true, wears: violet };
const man: Look = { hair: 'black', skin: 'tan', wears: blue };
const teenager: Look = { cut: 'curly', skin: 'brown', wears: leaf };
const mark = (icon: Icon, color: string) => <Badge icon={icon} color={color} y={-44} size={2.3} />;
const phoneWith = (icon: Icon, color: string) => (
  <Phone x={-29} y={-106} size={0.9}>
    <Badge icon={icon} color={color} x={32} y={58} size={1.3} />
  </Phone>
);

/** Who a package is for and what it is about, in the order of the codes. The thing stands on 0, 0. */
const packages: [Look, () => ReactNode][] = [
  [ana, () => mark(venus, pink)],
  [
    man,
    () => (
      <Clipboard x={-36} y={-94} size={1.05}>
        <Writing x={16} y={28} rows={[34, 26, 34, 20]} />
      </Clipboard>
    ),
  ],
  [pedro, () => <Heart y={-42} size={2} />],
  [luis, () => mark(baby, blue)],
  [rosa, () => <Tooth y={-46} size={1.5} />],
  [ana, () => phoneWith(apple, green)],
  [man, () => mark(dumbbell, violet)],
  [rosa, () => mark(sunshine, orange)],
  [child, () => mark(backpack, blue)],
  [grandmother, () => <Plant size={1.4} />],
  [pedro, () => mark(droplet, coral)],
  [{ ...rosa, wears: lilac }, () => mark(baby, pink)],
  [
    child,
    () => (
      <>
        <Tooth y={-40} size={1.3} />
        <Heart x={26} y={-84} size={0.5} />
      </>
    ),
  ],
  [eva, () => phoneWith(video, blue)],
  [grandmother, () => mark(bone, dusk)],
  [ana, () => <Tubes size={1.1} />],
  [teenager, () => <Medal y={-54} size={1.6} />],
  [teenager, () => mark(graduationCap, violet)],
  [luis, () => mark(ear, orange)],
  [marco, () => mark(activity, coral)],
  [pedro, () => mark(wind, blue)],
  [
    man,
    () => (
      <>
        <Tooth y={-44} size={1.4} />
        <Badge icon={sparkles} color={orange} x={28} y={-84} size={0.9} />
      </>
    ),
  ],
  [ana, () => mark(plane, blue)],
  [eva, () => mark(thermometer, coral)],
];
// The lists cut a square out of the middle, so whatever matters stands there.
const offer = ([look, thing]: (typeof packages)[number], index: number): Picture => ({
  width: 360,
  height: 200,
  scale: 2,
  art: (
    <>
      <rect width={360} height={200} fill={tint(index)} />
      <circle cx={180} cy={150} r={128} fill={index % tints.length ? pale : sky} opacity={0.55} />
      <Plant x={34} y={200} size={0.9} />
      <Plant x={330} y={200} size={0.7} flip />
      <Person {...look} x={138} y={86} size={1.35} left="rest" right="rest" />
      <At x={224} y={184}>
        {thing()}
      </At>
    </>
  ),
});

const wide = (art: ReactNode): Picture => ({ width: 280, height: 220, scale: 3, art: scene(art) });
/** The app shows a tour's pictures and nothing else, so they carry their words. */
const tourPage = (title: string, lines: string[], art: ReactNode): Picture => ({
  width: 280,
  height: 336,
  scale: 3,
  art: (
    <>
      {scene(art)}
      <g fontFamily="Nunito" textAnchor="middle">
        <text x={140} y={262} fontSize={27} fontWeight={700} fill={Colors.HalboAzul}>
          {title}
        </text>
        {lines.map((line, place) => (
          <text key={line} x={140} y={296 + 27 * place} fontSize={21} fill={Colors.HalboPlomoTexto}>
            {line}
          </text>
        ))}
      </g>
    </>
  ),
});
const calendar = (
  <>
    <Calendar x={134} y={70} size={1.5} />
    <Badge icon={check} color={green} x={238} y={174} size={1.3} />
  </>
);

/** Phones show these as bitmaps. */
export const bitmaps: Record<string, Picture> = {
  ...numbered('especialidad', 1, specialties, (art) => onDisc(art())),
  ...Object.fromEntries(Object.entries(services).map(([name, art]) => [`servicio-${name}`, onDisc(art)])),
  ...Object.fromEntries(
    Object.entries(categories).map(([code, art]) => [
      `categoria-${code}`,
      onDisc(<g style={{ clipPath: 'circle(47px at 48px 48px) view-box' }}>{art}</g>),
    ]),
  ),
  ...numbered('doctor', 101, doctors, portrait),
  ...numbered('centro', 1, buildings, centre),
  ...numbered('paquete', 1, packages, offer),
  'seguro-15': shield(usersRound, blue),
  'seguro-22': shield(mountain, green),
  'seguro-31': shield(sailboat, violet),
  'seguro-40': shield(umbrella, dusk),
  'tour-1': tourPage(
    'Agenda tus citas',
    ['Elige médico, día y hora,', 'para ti o para tu familia.'],
    <>
      <Person {...ana} x={74} size={1.3} left="rest" right="give" />
      {calendar}
    </>,
  ),
  'tour-2': tourPage(
    'Mira tus resultados',
    ['Tus exámenes e imágenes,', 'en cuanto estén listos.'],
    <>
      <Person {...eva} x={78} size={1.3} left="rest" right="rest" />
      <Film x={150} y={52} size={1.1} turn={6} />
      <Tubes x={186} y={211} />
    </>,
  ),
  'tour-3': tourPage(
    'Pide a domicilio',
    ['Llevamos la farmacia y el', 'laboratorio hasta tu casa.'],
    <>
      <House x={186} y={212} size={1.05} />
      <Person {...pedro} x={72} size={1.2} left="wave" right="rest" />
      <Parcel x={128} y={212} />
    </>,
  ),
};

/** The configured screens ask for vectors. */
export const vectors: Record<string, Picture> = {
  actualizar: wide(
    <>
      <Plant x={62} y={212} />
      <Phone x={96} y={48} size={1.4}>
        <Badge icon={download} x={32} y={58} size={1.2} />
      </Phone>
    </>,
  ),
  salir: wide(
    <>
      <Phone x={86} y={48} size={1.4}>
        <Badge icon={logOut} x={32} y={58} size={1.2} />
      </Phone>
      <Padlock x={204} y={172} size={1.4} />
    </>,
  ),
  listo: { width: 48, height: 48, scale: 1, art: <Badge icon={check} color={green} x={24} y={24} size={1} /> },
  cita: wide(
    <>
      <Person {...rosa} x={74} size={1.3} left="rest" right="rest" />
      {calendar}
    </>,
  ),
  centro: centre(buildings[0]!),
  reloj: wide(
    <>
      <Plant x={56} y={212} />
      <Clock x={146} y={132} size={2.7} />
    </>,
  ),
};
