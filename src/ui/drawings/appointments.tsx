import check from '@lucide/icons/icons/check';
import plus from '@lucide/icons/icons/plus';
import video from '@lucide/icons/icons/video';
import cross from '@lucide/icons/icons/x';
import type { ReactNode } from 'react';
import { Colors } from '@/ui/theme/colors';
import type { Pictures } from './groups';
import {
  ana,
  Badge,
  Calendar,
  coral,
  eva,
  ink,
  Line,
  marco,
  Person,
  Plant,
  pale,
  pedro,
  rosa,
  Sheet,
  scene,
} from './parts';
import { Circle, Rect } from './svg';
import { Bubble, Clock, Confetti, Glass, Heart, Pin } from './things';

const green = Colors.HalboVerde;

const upcoming = scene(
  <>
    <Plant x={46} y={212} size={0.9} />
    <Calendar x={124} y={50} size={1.7} />
    <Person {...ana} x={92} size={1.15} left="rest" right="give" />
    <Badge icon={plus} x={238} y={176} size={1.2} />
  </>,
);
const history = scene(
  <>
    <Calendar x={40} y={62} size={1.6} />
    <Person {...pedro} x={186} size={1.3} left="give" right="rest" />
    <Clock x={70} y={180} />
  </>,
  true,
);
/** A doctor on the screen, his patient before it. */
const virtual = scene(
  <>
    <Sheet x={104} y={30} w={152} h={116} r={10} color={ink}>
      <Rect x={6} y={6} width={140} height={104} rx={6} fill={pale} />
      <Person {...marco} x={72} y={33} size={0.85} right="wave" />
      <Rect x={6} y={106} width={140} height={6} fill={ink} />
      <Circle cx={130} cy={20} r={4} fill={coral} />
    </Sheet>
    <Line d="M180 148V206M150 209H210" color={ink} width={7} />
    <Person {...ana} x={70} size={1.25} left="rest" right="wave" />
    <Badge icon={video} x={242} y={160} />
  </>,
);

/** A calendar and what is the matter with it. */
const marked = (mark: ReactNode) =>
  scene(
    <>
      <Plant x={52} y={212} />
      <Calendar x={78} y={52} size={1.8} />
      {mark}
    </>,
  );

export default {
  EliminacionCita: marked(<Badge icon={cross} color={coral} x={212} y={166} size={1.5} />),
  Nofound: marked(<Glass x={198} y={146} size={1.3} />),
  NoSchedule: marked(<Clock x={208} y={162} size={1.2} />),
  Citas: upcoming,
  EmptyUpcomingAppointments: upcoming,
  EmpyHistoryCites: history,
  EmptyAppointmentsHistory: history,
  ImageChangeModality: virtual,
  SuccessOnline: virtual,
  SuccessPresential: scene(
    <>
      <Pin x={140} y={66} size={1} />
      <Person {...ana} x={84} size={1.3} left="rest" right="wave" />
      <Person {...eva} x={200} size={1.3} left="wave" right="rest" />
    </>,
  ),
  PermitePago: scene(
    <>
      <Calendar x={118} y={56} size={1.7} />
      <Badge icon={check} color={green} x={236} y={172} size={1.4} />
      <Person {...rosa} x={84} size={1.25} left="hip" right="wave" />
    </>,
  ),
  ReservationConfirmed: scene(
    <>
      <Confetti x={140} y={92} />
      <Person {...eva} x={124} size={1.45} left="hip" right="wave" />
      <Badge icon={check} color={green} x={218} y={160} size={1.5} />
      <Plant x={44} y={212} size={0.8} />
    </>,
    true,
  ),
  NotificacionAgendaControl: scene(
    <>
      <Calendar x={134} y={60} size={1.6}>
        <Circle cx={43} cy={46} r={9} fill={coral} />
      </Calendar>
      <Person {...marco} x={92} size={1.35} left="rest" right="give" />
    </>,
  ),
  Consultation: scene(
    <>
      <Person {...pedro} x={84} size={1.3} left="rest" right="hold" />
      <Person {...eva} x={200} size={1.3} left="give" right="rest" />
      <Bubble x={116} y={36} w={52} h={42}>
        <Heart x={26} y={22} size={0.75} />
      </Bubble>
    </>,
  ),
} satisfies Pictures<'appointments'>;
