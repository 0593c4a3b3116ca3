import percent from '@lucide/icons/icons/percent';
import plus from '@lucide/icons/icons/plus';
import rotateCw from '@lucide/icons/icons/rotate-cw';
import upload from '@lucide/icons/icons/upload';
import video from '@lucide/icons/icons/video';
import type { ReactNode } from 'react';
import { Colors } from '@/ui/theme/colors';
import type { Pictures } from './groups';
import {
  At,
  Badge,
  blue,
  Calendar,
  Clipboard,
  coral,
  eva,
  ink,
  Line,
  leaf,
  lilac,
  mist,
  Person,
  Phone,
  pale,
  rosa,
  sky,
  sun,
  Writing,
  white,
} from './parts';
import { Circle, Ellipse, Path, Rect } from './svg';
import { Bottle, Clock, Film, Gift, Heart, House, Medal, Microscope, Parcel, Pill, Tooth } from './things';

/** Small pictures for the corner of a card: one thing on a soft disc, 96 by 96. */
const tile = (art: ReactNode) => (
  <>
    <Circle cx={48} cy={48} r={46} fill={mist} />
    {art}
  </>
);

const calendar = (beside?: ReactNode) =>
  tile(
    <>
      <Calendar x={17} y={18} size={0.86} />
      {beside}
    </>,
  );
const clipboard = (on: ReactNode, beside?: ReactNode) =>
  tile(
    <>
      <Clipboard x={20} y={13} size={0.82}>
        {on}
      </Clipboard>
      {beside}
    </>,
  );
const lab = tile(<Microscope x={47} y={82} size={0.92} />);
const film = tile(<Film x={20} y={14} size={0.86} />);
const gift = tile(<Gift x={48} y={82} size={0.85} />);
const medal = <Medal x={48} y={44} size={1.35} />;

/** Whoever has no photo yet. */
const somebody = (
  <>
    <Rect width={96} height={96} rx={8} fill={pale} />
    <Path d="M12 96C12 72 26 63 40 62H56C70 63 84 72 84 96Z" fill={white} />
    <Path d="M37 62L48 84L59 62Z" fill={blue} />
    <Path d="M41 50H55V64Q48 71 41 64Z" fill={sky} />
    <At x={48} y={36} size={1.1}>
      <Ellipse cx={0} cy={0} rx={16.5} ry={18} fill={sky} />
      <Path
        d="M-17 1C-20 -13 -13 -24 1 -23C15 -23 20 -12 17 1C16 -4 14 -8 11 -10C4 -6 -6 -7 -11 -11C-14 -8 -16 -4 -17 1Z"
        fill={blue}
      />
    </At>
    <Line d="M33 65C30 79 33 85 37 87M63 65C65 75 64 79 63 82" color={blue} />
    <Circle cx={63} cy={85} r={3.8} fill={blue} />
  </>
);

const violet = Colors.HalboPurpleDark;
const pink = Colors.HalboRojoInfo;
const Spark = ({ color }: { color: string }) => (
  <Path
    d="M0 -20C3 -6 6 -3 20 0C6 3 3 6 0 20C-3 6 -6 3 -20 0C-6 -3 -3 -6 0 -20Z"
    fill={color}
    stroke={color}
    strokeWidth={5}
    strokeLinejoin="round"
  />
);

/** The booking assistant. */
const halbocita = (
  <>
    <Circle cx={48} cy={48} r={48} fill={Colors.HalboPurpleLight} />
    <Line d="M48 26V16" color={violet} width={4} />
    <Heart x={48} y={13} size={0.42} color={pink} />
    <Rect x={9} y={40} width={12} height={22} rx={6} fill={violet} />
    <Rect x={75} y={40} width={12} height={22} rx={6} fill={violet} />
    <Rect x={15} y={24} width={66} height={54} rx={26} fill={white} />
    <Rect x={22} y={32} width={52} height={38} rx={18} fill={violet} />
    <Line d="M33 50Q37 44 41 50M55 50Q59 44 63 50M42 58Q48 63 54 58" color={white} width={3.4} />
    <Circle cx={32} cy={58} r={3.5} fill={pink} opacity={0.7} />
    <Circle cx={64} cy={58} r={3.5} fill={pink} opacity={0.7} />
  </>
);

export default {
  Consulta1: tile(<Person {...eva} x={48} y={45} size={0.86} />),
  Laboratorio2: lab,
  Microscopio: lab,
  ImagenesPro1: film,
  RayosX: film,
  Terapia1: tile(
    <>
      <Person {...rosa} x={48} y={42} size={0.6} left="wave" right="wave" />
      <Line d="M22 44Q48 4 74 44" color={leaf} width={4} />
    </>,
  ),
  Recetas1: tile(
    <>
      <Bottle x={42} y={80} size={0.95} />
      <Pill x={70} y={73} />
    </>,
  ),
  OrdenExterna1: clipboard(
    <Writing x={16} y={26} rows={[34, 26, 34]} />,
    <Badge icon={upload} x={73} y={73} size={0.85} />,
  ),
  Calendario: calendar(),
  Schedule: calendar(<Badge icon={plus} x={76} y={74} size={0.8} />),
  ChangeDateOnIcon: calendar(<Badge icon={rotateCw} x={76} y={74} size={0.8} />),
  Reloj: tile(<Clock x={48} y={47} size={1.2} />),
  Discount: tile(<Badge icon={percent} color={coral} x={48} y={47} size={1.7} />),
  HomeDelivery: tile(
    <>
      <House x={46} y={80} size={0.56} />
      <Parcel x={74} y={82} size={0.7} />
    </>,
  ),
  MyTreatmentsHome: clipboard(<Heart x={34} y={44} size={0.9} />),
  OdontologyIcon: tile(<Tooth x={48} y={48} size={1.05} />),
  ModalityOnIcon: tile(
    <>
      <Phone x={28} y={13} size={0.6} />
      <Badge icon={video} x={66} y={66} />
    </>,
  ),
  MyPromotions: gift,
  BuyPromotions: tile(
    <>
      <Gift x={44} y={82} size={0.78} />
      <Badge icon={percent} color={coral} x={74} y={32} size={0.85} />
    </>,
  ),
  PartyPopper: tile(
    <>
      <Path d="M16 82L34 36Q50 44 60 64Z" fill={sun} />
      <Line d="M28 54L43 70M22 68L32 77" color={coral} width={5} />
      <Ellipse
        cx={0}
        cy={0}
        rx={19}
        ry={7}
        fill={Colors.HalboYellowBackground}
        transform="translate(47 50) rotate(48)"
      />
      <Line d="M52 42Q60 34 54 22M60 50Q72 46 82 54" color={blue} width={4} />
      <Line d="M66 34l8 -8M40 22l-3 -6M70 66l7 3" color={coral} width={4.5} />
      <Line d="M70 14h0.1M84 36h0.1M44 34h0.1M62 60h0.1" color={leaf} width={6} />
    </>,
  ),
  Discount_Cart: tile(
    <>
      <Path d="M26 34H80L73 60H33Z" fill={blue} />
      <Line d="M14 24H22L34 66H72" color={ink} width={5} />
      <Line d="M42 42V52M54 42V52M66 42V52" color={white} width={4} />
      <Line d="M40 76h0.1M66 76h0.1" color={ink} width={12} />
      <Badge icon={percent} color={coral} x={72} y={26} size={0.85} />
    </>,
  ),
  Gitfs: tile(
    <>
      <Gift x={62} y={80} size={0.6} />
      <Gift x={34} y={84} size={0.7} />
    </>,
  ),
  GiftSingle: gift,
  GiftOpen: tile(<Gift x={52} y={84} size={0.72} open />),
  Medal: medal,
  PromotionMedal: medal,
  DoctorDefault: somebody,
  DoctorIcon: somebody,
  IALogo: (
    <>
      <At x={40} y={52} size={1.5}>
        <Spark color={violet} />
      </At>
      <At x={76} y={22} size={0.65}>
        <Spark color={pink} />
      </At>
      <At x={78} y={78} size={0.45}>
        <Spark color={sky} />
      </At>
    </>
  ),
  Halbocita: halbocita,
  RadialHalbocita: (
    <>
      <Circle cx={48} cy={48} r={42} fill={lilac} opacity={0.35} />
      <Line d="M48 6A42 42 0 0 1 84.4 69" color={pink} width={8} />
      <Line d="M76 79.3A42 42 0 0 1 11.6 69" color={sky} width={8} />
      <Line d="M6.6 55.3A42 42 0 0 1 33.6 8.5" color={violet} width={8} />
    </>
  ),
} satisfies Pictures<'tiles'>;
