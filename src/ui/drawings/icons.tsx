import activity from '@lucide/icons/icons/activity';
import archive from '@lucide/icons/icons/archive';
import arrowLeft from '@lucide/icons/icons/arrow-left';
import badgeCheck from '@lucide/icons/icons/badge-check';
import badgePercent from '@lucide/icons/icons/badge-percent';
import ban from '@lucide/icons/icons/ban';
import bell from '@lucide/icons/icons/bell';
import bellRing from '@lucide/icons/icons/bell-ring';
import calendarCheck from '@lucide/icons/icons/calendar-check';
import calendarDays from '@lucide/icons/icons/calendar-days';
import calendarPlus from '@lucide/icons/icons/calendar-plus';
import calendarX from '@lucide/icons/icons/calendar-x';
import camera from '@lucide/icons/icons/camera';
import check from '@lucide/icons/icons/check';
import chevronDown from '@lucide/icons/icons/chevron-down';
import chevronLeft from '@lucide/icons/icons/chevron-left';
import chevronRight from '@lucide/icons/icons/chevron-right';
import chevronUp from '@lucide/icons/icons/chevron-up';
import circleCheck from '@lucide/icons/icons/circle-check';
import circleExclamationPoint from '@lucide/icons/icons/circle-exclamation-point';
import circleX from '@lucide/icons/icons/circle-x';
import clipboardPlus from '@lucide/icons/icons/clipboard-plus';
import clock from '@lucide/icons/icons/clock';
import creditCard from '@lucide/icons/icons/credit-card';
import download from '@lucide/icons/icons/download';
import eye from '@lucide/icons/icons/eye';
import eyeOff from '@lucide/icons/icons/eye-off';
import faceSlightlySmiling from '@lucide/icons/icons/face-slightly-smiling';
import fileHeart from '@lucide/icons/icons/file-heart';
import fingerprintPattern from '@lucide/icons/icons/fingerprint-pattern';
import flaskConical from '@lucide/icons/icons/flask-conical';
import footprints from '@lucide/icons/icons/footprints';
import funnel from '@lucide/icons/icons/funnel';
import heart from '@lucide/icons/icons/heart';
import house from '@lucide/icons/icons/house';
import info from '@lucide/icons/icons/info';
import link from '@lucide/icons/icons/link';
import locateFixed from '@lucide/icons/icons/locate-fixed';
import lockKeyhole from '@lucide/icons/icons/lock-keyhole';
import logOut from '@lucide/icons/icons/log-out';
import mailCheck from '@lucide/icons/icons/mail-check';
import mapPin from '@lucide/icons/icons/map-pin';
import menu from '@lucide/icons/icons/menu';
import messageSquareLock from '@lucide/icons/icons/message-square-lock';
import moonStar from '@lucide/icons/icons/moon-star';
import pencil from '@lucide/icons/icons/pencil';
import phone from '@lucide/icons/icons/phone';
import plus from '@lucide/icons/icons/plus';
import scanFace from '@lucide/icons/icons/scan-face';
import scanHeart from '@lucide/icons/icons/scan-heart';
import search from '@lucide/icons/icons/search';
import send from '@lucide/icons/icons/send';
import settings from '@lucide/icons/icons/settings';
import share2 from '@lucide/icons/icons/share-2';
import shieldCheck from '@lucide/icons/icons/shield-check';
import shoppingBag from '@lucide/icons/icons/shopping-bag';
import sparkles from '@lucide/icons/icons/sparkles';
import square from '@lucide/icons/icons/square';
import squareCheck from '@lucide/icons/icons/square-check';
import star from '@lucide/icons/icons/star';
import stethoscope from '@lucide/icons/icons/stethoscope';
import timer from '@lucide/icons/icons/timer';
import trash from '@lucide/icons/icons/trash';
import triangleExclamationPoint from '@lucide/icons/icons/triangle-exclamation-point';
import truck from '@lucide/icons/icons/truck';
import upload from '@lucide/icons/icons/upload';
import userRound from '@lucide/icons/icons/user-round';
import usersRound from '@lucide/icons/icons/users-round';
import cross from '@lucide/icons/icons/x';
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
  Plus: { icon: plus },
  Check: { icon: check },
  paso: { icon: check },
  amigos: { icon: usersRound },
  atras: { icon: arrowLeft },
  bag: { icon: shoppingBag },
  bag_w: { icon: shoppingBag, color: white },
  bit: { icon: activity },
  borrar: { icon: trash },
  buzon: { icon: mailCheck },
  cerrar: { icon: circleX, body: [0] },
  citas: { icon: calendarDays },
  'citas-off': { icon: calendarDays },
  'citas-on': { icon: calendarDays, body: [2] },
  close: { icon: cross },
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
  Locate: { icon: locateFixed },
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
