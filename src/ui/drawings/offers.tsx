/*
 * Builds the pictures for promotions and gifts as elements made once on import. Two of them are
 * shared constants that stand under several names in the exported object, so a change to one shows
 * under each of those names.
 */
import check from '@lucide/icons/icons/check';
import link from '@lucide/icons/icons/link';
import percent from '@lucide/icons/icons/percent';
import { Colors } from '@/ui/theme/colors';
import type { Pictures } from './groups';
import { ana, Badge, coral, luis, Person, Phone, Plant, pedro, rosa, scene, sun } from './parts';
import { BankCard, Bubble, Confetti, Gift, Heart } from './things';

/**
 * Marks success on the check badges; Badge would be blue without it.
 */
const green = Colors.HalboVerde;

/**
 * One element for four keys. React allows the same element in several places, since it holds no
 * state of its own.
 */
const none = scene(
  <>
    <Plant x={44} y={212} size={0.9} />
    <Gift x={208} y={212} size={1.2} open />
    <Person {...pedro} x={90} size={1.2} left="rest" right="rest" />
  </>,
);
/**
 * The badge comes last because it overlaps the right end of the gift's lid.
 */
const bought = scene(
  <>
    <Confetti x={140} y={94} />
    <Person {...rosa} x={92} size={1.3} left="wave" right="rest" />
    <Gift x={196} y={212} size={1.25} />
    <Badge icon={check} color={green} x={238} y={158} size={1.2} />
  </>,
  true,
);

/**
 * The phone in Ilustre is a child of ana, so it scales with her: at 0.32 it is 37 tall and ends
 * near y 36, the height of the hand in her "give" pose.
 */
export default {
  EmptyPromotion: none,
  EmptyPromotions: none,
  EmptySuggestedPromotion: none,
  NoPromotions: none,
  ConfirmPackage: bought,
  ConfirmPromotion: bought,
  PromotionNotFound: scene(
    <>
      <Plant x={58} y={212} />
      <Plant x={226} y={212} size={0.8} />
      <Gift x={140} y={212} size={1.8} />
    </>,
  ),
  gifOne: scene(
    <>
      <Gift x={140} y={212} size={2} />
      <Heart x={60} y={80} size={0.8} />
      <Heart x={226} y={60} size={0.6} color={sun} />
    </>,
  ),
  giftwo: scene(
    <>
      <Confetti x={140} y={96} />
      <Gift x={140} y={212} size={1.7} open />
      <Badge icon={percent} color={coral} x={164} y={94} size={1.9} />
    </>,
  ),
  Ilustre: scene(
    <>
      <Person {...ana} x={76} size={1.3} left="rest" right="give">
        <Phone x={44} y={-2} size={0.32} turn={8} />
      </Person>
      <Person {...luis} x={216} size={1.1} left="hold" right="rest" />
      <Bubble x={150} y={34} w={64} h={44}>
        <Badge icon={link} x={32} y={22} size={0.85} />
      </Bubble>
    </>,
  ),
  TarjetaVerificada: scene(
    <>
      <Confetti x={140} y={94} />
      <BankCard x={66} y={74} size={2} turn={-6} />
      <Badge icon={check} color={green} x={212} y={168} size={1.6} />
      <Plant x={48} y={212} size={0.8} />
    </>,
  ),
} satisfies Pictures<'offers'>;
