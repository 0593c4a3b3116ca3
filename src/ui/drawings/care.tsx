import upload from '@lucide/icons/icons/upload';
import type { Pictures } from './groups';
import {
  At,
  ana,
  Badge,
  blue,
  Clipboard,
  coral,
  dusk,
  eva,
  Head,
  ink,
  Line,
  leaf,
  luis,
  marco,
  Person,
  Plant,
  pedro,
  rosa,
  scene,
  sky,
  Writing,
  white,
} from './parts';
import { Circle, Path, Rect } from './svg';
import { Bottle, Film, Heart, Microscope, Pill, Tubes } from './things';

const table = (
  <>
    <Rect x={30} y={166} width={220} height={10} rx={5} fill={blue} />
    <Path d="M46 176h10V212h-10ZM224 176h10V212h-10Z" fill={blue} />
  </>
);
const medicines = scene(
  <>
    <Clipboard x={62} y={58} size={1.6}>
      <Line d="M16 24h10M21 19v10" color={coral} width={4} />
      <Writing x={16} y={42} rows={[34, 26, 34]} />
    </Clipboard>
    <Bottle x={206} y={212} size={1.35} />
    <Pill x={160} y={203} size={1.1} />
    <Pill x={146} y={190} size={1.1} turn={-40} color={blue} />
  </>,
);

export default {
  NoRecipe: medicines,
  Medicament: medicines,
  EmptyLab: scene(
    <>
      <Person {...eva} x={100} y={63} size={1.2} />
      {table}
      <Tubes x={196} y={166} size={1.15} />
    </>,
  ),
  NoResultExam: scene(
    <>
      <Clipboard x={56} y={62} size={1.6}>
        <Line d="M15 52L24 40L32 48L42 30L52 38" color={coral} width={3.5} />
        <Writing x={16} y={66} rows={[34]} />
      </Clipboard>
      <Microscope x={210} y={212} size={1.5} />
    </>,
    true,
  ),
  EmptyImageProcedure: scene(
    <>
      <Film x={130} y={46} size={1.6} />
      <Person {...marco} x={92} size={1.25} left="rest" right="give" />
      <Plant x={246} y={212} size={0.7} />
    </>,
  ),
  NoTreatements: scene(
    <>
      <Plant x={44} y={212} size={0.9} />
      <Person {...rosa} x={140} size={0.94} legs={dusk} left="wave" right="wave" />
      <Line d="M96 75Q140 30 184 75" color={leaf} width={5} />
      <At x={222} y={176}>
        <Circle cx={0} cy={0} r={35} fill={sky} />
        <Line d="M-20 -10C-18 -18 -12 -22 -6 -24" color={white} width={4} opacity={0.7} />
      </At>
    </>,
  ),
  NoTreatments: scene(
    <>
      <Clipboard x={134} y={60} size={1.6}>
        <Heart x={34} y={32} size={0.6} />
        <Writing x={16} y={54} rows={[36, 24]} />
      </Clipboard>
      <Person {...ana} x={88} size={1.3} left="rest" right="give" />
    </>,
  ),
  Masajista: scene(
    <>
      <Person {...eva} x={156} y={71} size={1.1} left="rest" right="rest">
        <At x={-72} y={76} turn={-78} size={0.8}>
          <Head {...luis} />
        </At>
        <Path d="M-58 86C-56 70 -44 64 -18 66L54 70Q74 72 76 86Z" fill={sky} />
      </Person>
      {table}
    </>,
  ),
  EmyOrdenExterna: scene(
    <>
      <Clipboard x={124} y={56} size={1.65}>
        <Writing x={16} y={26} rows={[34, 26, 34, 18]} />
      </Clipboard>
      <Badge icon={upload} x={236} y={170} size={1.4} />
      <Person {...pedro} x={82} size={1.25} left="rest" right="give" />
    </>,
  ),
  HealthyWalk: scene(
    <>
      <Plant x={40} y={212} />
      <Person {...luis} x={140} size={0.94} legs={ink} walks left="hip" right="give" />
      <Plant x={236} y={212} size={0.8} />
    </>,
  ),
} satisfies Pictures<'care'>;
