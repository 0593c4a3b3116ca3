import { __iconData as activity } from 'lucide-react-native/icons/activity';
import { __iconData as archive } from 'lucide-react-native/icons/archive';
import { __iconData as arrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as badgeCheck } from 'lucide-react-native/icons/badge-check';
import { __iconData as badgePercent } from 'lucide-react-native/icons/badge-percent';
import { __iconData as ban } from 'lucide-react-native/icons/ban';
import { __iconData as bell } from 'lucide-react-native/icons/bell';
import { __iconData as bellRing } from 'lucide-react-native/icons/bell-ring';
import { __iconData as calendarCheck } from 'lucide-react-native/icons/calendar-check';
import { __iconData as calendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as calendarPlus } from 'lucide-react-native/icons/calendar-plus';
import { __iconData as calendarX } from 'lucide-react-native/icons/calendar-x';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as chevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as chevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as chevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as chevronUp } from 'lucide-react-native/icons/chevron-up';
import { __iconData as circleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as circleExclamationPoint } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as circleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as clipboardPlus } from 'lucide-react-native/icons/clipboard-plus';
import { __iconData as clock } from 'lucide-react-native/icons/clock';
import { __iconData as creditCard } from 'lucide-react-native/icons/credit-card';
import { __iconData as download } from 'lucide-react-native/icons/download';
import { __iconData as eye } from 'lucide-react-native/icons/eye';
import { __iconData as eyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as faceSlightlySmiling } from 'lucide-react-native/icons/face-slightly-smiling';
import { __iconData as fileHeart } from 'lucide-react-native/icons/file-heart';
import { __iconData as fingerprintPattern } from 'lucide-react-native/icons/fingerprint-pattern';
import { __iconData as flaskConical } from 'lucide-react-native/icons/flask-conical';
import { __iconData as footprints } from 'lucide-react-native/icons/footprints';
import { __iconData as funnel } from 'lucide-react-native/icons/funnel';
import { __iconData as heart } from 'lucide-react-native/icons/heart';
import { __iconData as house } from 'lucide-react-native/icons/house';
import { __iconData as info } from 'lucide-react-native/icons/info';
import { __iconData as link } from 'lucide-react-native/icons/link';
import { __iconData as lockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconData as logOut } from 'lucide-react-native/icons/log-out';
import { __iconData as mailCheck } from 'lucide-react-native/icons/mail-check';
import { __iconData as mapPin } from 'lucide-react-native/icons/map-pin';
import { __iconData as menu } from 'lucide-react-native/icons/menu';
import { __iconData as messageSquareLock } from 'lucide-react-native/icons/message-square-lock';
import { __iconData as moonStar } from 'lucide-react-native/icons/moon-star';
import { __iconData as pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { __iconData as scanFace } from 'lucide-react-native/icons/scan-face';
import { __iconData as scanHeart } from 'lucide-react-native/icons/scan-heart';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as send } from 'lucide-react-native/icons/send';
import { __iconData as settings } from 'lucide-react-native/icons/settings';
import { __iconData as share2 } from 'lucide-react-native/icons/share-2';
import { __iconData as shieldCheck } from 'lucide-react-native/icons/shield-check';
import { __iconData as shoppingBag } from 'lucide-react-native/icons/shopping-bag';
import { __iconData as sparkles } from 'lucide-react-native/icons/sparkles';
import { __iconData as square } from 'lucide-react-native/icons/square';
import { __iconData as squareCheck } from 'lucide-react-native/icons/square-check';
import { __iconData as star } from 'lucide-react-native/icons/star';
import { __iconData as stethoscope } from 'lucide-react-native/icons/stethoscope';
import { __iconData as timer } from 'lucide-react-native/icons/timer';
import { __iconData as trash } from 'lucide-react-native/icons/trash';
import { __iconData as triangleExclamationPoint } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as truck } from 'lucide-react-native/icons/truck';
import { __iconData as upload } from 'lucide-react-native/icons/upload';
import { __iconData as userRound } from 'lucide-react-native/icons/user-round';
import { __iconData as usersRound } from 'lucide-react-native/icons/users-round';
import { __iconData as cross } from 'lucide-react-native/icons/x';
import { Colors } from '@/ui/theme/colors';
import { At, blue, coral, Glyph, type Icon, pale, sun, white } from './parts';
import { Circle } from './svg';

/** Icons are lines of one colour, which the caller may choose; these are the ways in which some differ. */
type Row = {
  icon: Icon;
  color?: string;
  /** The shapes that are filled, by their place in the icon. */
  body?: readonly number[];
  /** The colour of a round ground, for an icon that stands as a picture. */
  disc?: string;
  /** Width and height of the middle part that shows, for an icon lower than wide. */
  shows?: readonly [number, number];
};

const low = [16, 10] as const;
const dot: Icon = { node: [['circle', { cx: 12, cy: 12, r: 11 }]] };
const grab: Icon = { node: [['path', { d: 'M3 12h18' }]] };

export const icons = {
  FlechaIzquierda: { icon: chevronLeft },
  FlechaDerecha: { icon: chevronRight },
  LeftArrowIcon: { icon: chevronLeft },
  RightArrowIcon: { icon: chevronRight },
  Atras: { icon: arrowLeft },
  IconDown: { icon: chevronDown, shows: low },
  Down: { icon: chevronDown, shows: low },
  ArrowDown: { icon: chevronDown, shows: low },
  ArrowUp: { icon: chevronUp, shows: low },
  SeePassword: { icon: eye },
  HidePassword: { icon: eyeOff },
  BurgerMenu: { icon: menu },
  NotificationIconHome: { icon: bell },
  Notification: { icon: bell },
  Gear: { icon: settings },
  Search: { icon: search },
  Lupa: { icon: search },
  Filter: { icon: funnel },
  Check: { icon: check },
  paso: { icon: check },
  CloseDeleteIcon: { icon: cross },
  Cerrar: { icon: cross },
  Avatar: { icon: userRound, disc: pale },
  AppointmentIconOutline2: { icon: calendarPlus },
  Promotions: { icon: badgePercent },
  Family: { icon: usersRound },
  Heart: { icon: heart },
  HistoryClinic: { icon: fileHeart },
  Ubicacion: { icon: mapPin },
  GFit: { icon: activity },
  Experiencia: { icon: faceSlightlySmiling },
  Terminos: { icon: shieldCheck },
  Out: { icon: logOut },
  HomeIcon: { icon: house, body: [1] },
  HomeIconOutline: { icon: house },
  AppoimentIcon: { icon: calendarDays, body: [2] },
  AppointmentIconOutline: { icon: calendarDays },
  TreatmentIcon: { icon: clipboardPlus, body: [1] },
  TreatmentIconOutline: { icon: clipboardPlus },
  ResultsIcon: { icon: flaskConical, body: [0, 2] },
  ResultsIconOutline: { icon: flaskConical },
  DeliveryIcon: { icon: truck, body: [0, 2] },
  DeliveryIconOutline: { icon: truck },
  EditCite: { icon: pencil },
  EliminarRojo: { icon: trash, color: Colors.HalboDanger },
  EliminarNegro: { icon: trash, color: Colors.HalboAzul },
  DeleteIcon: { icon: trash, color: Colors.HalboDanger },
  DownloadIcon: { icon: download },
  Subir: { icon: upload },
  Camara: { icon: camera },
  Phone: { icon: phone },
  Enviar: { icon: send },
  ShareImg: { icon: share2 },
  Calendar: { icon: calendarPlus },
  CalendaryIcon: { icon: calendarDays },
  Pin: { icon: mapPin },
  PinHalbo: { icon: mapPin, body: [0] },
  pinHalboV4: { icon: mapPin, body: [0] },
  Star: { icon: star, body: [0], color: sun },
  StarIcon: { icon: star, body: [0], color: sun },
  StarOutline: { icon: star, color: sun },
  HeartIcon: { icon: heart, body: [0], color: coral },
  Favorito: { icon: heart, body: [0], color: coral },
  TimeIcon: { icon: timer },
  RelojTime: { icon: clock },
  WatchIcon: { icon: clock },
  WatchIconWhite: { icon: clock, color: white },
  Candado: { icon: lockKeyhole },
  Checkbox: { icon: squareCheck, body: [0] },
  Uncheckbox: { icon: square },
  ShoePrints: { icon: footprints },
  ZZZ: { icon: moonStar },
  Certificate: { icon: shieldCheck, color: Colors.HalboVerdeMuyOscuro },
  InfoIcon: { icon: info },
  Info: { icon: info },
  Informacion: { icon: info },
  InfoModal: { icon: info },
  InfoCite: { icon: info },
  InfoCite2: { icon: info },
  IconInfoPink: { icon: info, body: [0], color: Colors.HalboRojoInfo },
  InfoPricingIcon: { icon: info, body: [0], color: Colors.HalboTextYellow },
  InfoYellowIcon: { icon: info, body: [0], color: Colors.HalboTextYellow },
  DangerExclamationIcon: { icon: circleExclamationPoint, body: [0], color: Colors.HalboDanger },
  ErrorModal: { icon: circleX, body: [0], color: Colors.HalboDanger },
  Permitido: { icon: circleCheck, body: [0], color: Colors.HalboVerde },
  NoPermitido: { icon: ban, body: [0], color: Colors.HalboDanger },
  CircleCheckIcon: { icon: circleCheck, body: [0], color: Colors.HalboVerde },
  CheckGreen: { icon: circleCheck, body: [0], color: Colors.HalboVerde },
  GreenCheck: { icon: circleCheck, body: [0], color: Colors.HalboVerde },
  AvailableIcon: { icon: calendarCheck },
  ExpiredIcon: { icon: calendarX, color: Colors.HalboDanger },
  PercentIcon: { icon: badgePercent, body: [0], color: Colors.HalboRojoInfo },
  PointIcon: { icon: dot, body: [0] },
  Point: { icon: dot, body: [0] },
  VignetteGreen: { icon: dot, body: [0], color: Colors.HalboVerde },
  VignetteYellow: { icon: dot, body: [0], color: Colors.HalboAmarillo },
  LineaGris: { icon: grab, color: Colors.HalboGrey3, shows: [24, 8] },
  ModalLine: { icon: grab, color: Colors.HalboGrey3, shows: [24, 8] },
  FaceId: { icon: scanFace },
  FaceIdAzul: { icon: scanFace },
  FingerPrintAzul: { icon: fingerprintPattern },
  BloqueoBiometrico: { icon: fingerprintPattern },
  BloqueoBiometricoAzul: { icon: fingerprintPattern },
  IAWhite: { icon: sparkles, color: white },
  IAHeader: { icon: sparkles, color: Colors.HalboPurpleDark },
  IATextbox: { icon: sparkles, color: Colors.HalboPurpleDark },
  PurchasedPromotionOn: { icon: shoppingBag },
  PurchasedPromotionOff: { icon: shoppingBag, color: Colors.HalboAzul },
  CompletedPromotionOn: { icon: badgeCheck },
  CompletedPromotionOff: { icon: badgeCheck, color: Colors.HalboAzul },
  ArchivedPromotionOn: { icon: archive },
  ArchivedPromotionOff: { icon: archive, color: Colors.HalboAzul },
  Warning: {
    icon: triangleExclamationPoint,
    disc: Colors.HalboBackgroundFlashDangerMessage,
    color: Colors.HalboDanger,
  },
  ActivarCuenta: { icon: mailCheck, disc: pale },
  NotificationAlert: { icon: bell, disc: pale },
  NotificacionInApp: { icon: bellRing, disc: pale },
  Notif: { icon: link, disc: pale },
  CircleCard: { icon: creditCard, disc: pale },
  CodigoSeguridad: { icon: messageSquareLock, disc: pale },
  SuccessRoundedIcon: { icon: check, disc: Colors.HalboVerde, color: white },
  CircleLaboratory: { icon: flaskConical, disc: pale },
  CircleProcedure: { icon: stethoscope, disc: pale },
  CirleImage: { icon: scanHeart, disc: pale },
} satisfies Record<string, Row>;

export const icon = (name: keyof typeof icons, chosen?: string) => {
  const {
    icon,
    color = blue,
    body,
    disc,
    shows: [w, h] = [24, 24],
  }: Row = { ...icons[name], ...(chosen && { color: chosen }) };
  if (!disc) {
    return {
      w,
      h,
      art: (
        <At x={(w - 24) / 2} y={(h - 24) / 2}>
          <Glyph icon={icon} color={color} body={body} />
        </At>
      ),
    };
  }
  return {
    w: 48,
    h: 48,
    art: (
      <>
        <Circle cx={24} cy={24} r={24} fill={disc} />
        <At x={9.6} y={9.6} size={1.2}>
          <Glyph icon={icon} color={color} />
        </At>
      </>
    ),
  };
};
