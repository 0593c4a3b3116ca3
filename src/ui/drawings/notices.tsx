/*
 * Builds the notice pictures as ready React elements: scene runs once per entry when the module
 * loads, so an entry is placed as it is and takes no props. Within a scene the order of siblings
 * is the painting order, so a later thing covers an earlier one. Coordinates belong to the 280 by
 * 220 sheet, with 212 as the floor for things that stand; whatever is nested inside a person,
 * phone or scooter uses its holder's coordinates and scale instead.
 */
import check from '@lucide/icons/icons/check';
import { Colors } from '@/ui/theme/colors';
import type { Pictures } from './groups';
import {
  At,
  ana,
  Badge,
  blue,
  Clipboard,
  courier,
  dusk,
  eva,
  ink,
  Line,
  leaf,
  marco,
  Person,
  Phone,
  Plant,
  pedro,
  rosa,
  scene,
  Writing,
  white,
} from './parts';
import { Rect } from './svg';
import { BankCard, Bell, Cap, Clock, Heart, House, Parcel, Pin, Scooter, Tubes } from './things';

/** She comes to the patient's home for the samples. */
const nurse = { ...eva, coat: false, wears: leaf };

/**
 * The second argument of scene mirrors only the ground, not the art. The courier gives his own y
 * because he sits: his waist lands at -100 + 0.82 * 86 = -29.5, inside the scooter's seat, which
 * runs from -34 to -25. In the last picture the parcel is a child of the nurse, so it is painted
 * before her arms and her hands lie on top of it.
 */
export default {
  ImgNotificacion: scene(
    <>
      <Plant x={48} y={212} />
      <Person {...rosa} x={122} size={1.45} left="rest" right="give" />
      <Bell x={222} y={110} size={1.2} turn={12} />
    </>,
  ),
  NotificacionOrdenes: scene(
    <>
      <Person {...marco} x={112} size={1.45} left="rest" right="give" />
      <Clipboard x={176} y={84} size={1.15} turn={6}>
        <Writing x={16} y={26} rows={[34, 26, 34, 18]} />
      </Clipboard>
      <Badge icon={check} color={Colors.HalboVerde} x={246} y={184} />
    </>,
  ),
  NotificacionPagoCita: scene(
    <>
      <Phone x={150} y={38} size={1.45}>
        <Writing x={14} y={28} rows={[36, 24]} />
        <Rect x={10} y={86} width={44} height={16} rx={5} fill={blue} />
        <Line d="M27 94L31 97.5L38 91" color={white} />
      </Phone>
      <BankCard x={172} y={92} size={1.05} turn={-8} />
      <Person {...ana} x={92} size={1.3} left="hip" right="give" />
    </>,
  ),
  NotificacionServicio: scene(
    <>
      <House x={188} y={212} size={1.25} />
      <Person {...pedro} x={76} size={1.2} left="rest" right="wave" />
      <Clock x={236} y={52} />
    </>,
    true,
  ),
  NotificacionExamenesLaboratorio: scene(
    <>
      <Person {...nurse} x={100} size={1.4} left="rest" right="rest" />
      <Tubes x={206} y={212} size={1.2} />
      <BankCard x={176} y={76} turn={-8} />
    </>,
  ),
  NotificacionEstamosLLegando: scene(
    <>
      <Pin x={232} y={100} size={1.1} />
      <Line d="M232 112Q232 150 206 170" color={blue} width={3} opacity={0.5} />
      <Scooter x={122} y={212} size={1.3}>
        <Person {...courier} x={-20} y={-100} size={0.82} right="give">
          <Cap />
        </Person>
        <Line d="M-18 -36H6L12 -20" color={dusk} width={12} />
        <At x={-54} y={-30}>
          <Parcel size={0.8} />
        </At>
      </Scooter>
    </>,
  ),
  NotificacionTerminado: scene(
    <>
      <House x={190} y={212} size={1.25} />
      <Person {...nurse} x={88} size={1.05} legs={ink} left="hold" right="hold">
        <Parcel x={1} y={84} size={0.9} />
      </Person>
      <Heart x={138} y={44} size={0.9} />
    </>,
    true,
  ),
} satisfies Pictures<'notices'>;
