import { Colors } from '@/ui/theme/colors';
import { Fonts } from '@/ui/theme/fonts';
import type { Pictures } from './groups';
import { blue, coral, dusk, ink, sun, white } from './parts';
import { Circle, Rect, Text } from './svg';

const card = (word: string, color: string, ground: string = white) => (
  <>
    <Rect x={0.5} y={0.5} width={47} height={31} rx={5} fill={ground} stroke={Colors.HalboGrey2} />
    <Text
      x={24}
      y={20.5}
      fill={color}
      fontFamily={Fonts.MEDIUM}
      fontSize={word.length > 5 ? 9.5 : 13}
      fontWeight="bold"
      textAnchor="middle"
    >
      {word}
    </Text>
  </>
);

/** The cards that are accepted, by their names in our own letters. */
export default {
  Visa: card('VISA', dusk),
  Mastercard: (
    <>
      {card('', ink)}
      <Circle cx={18.5} cy={16} r={9} fill={coral} />
      <Circle cx={29.5} cy={16} r={9} fill={sun} opacity={0.85} />
    </>
  ),
  American: card('AMEX', white, blue),
  Alia: card('alia', coral),
  Diners: card('Diners', dusk),
  Discover: card('Discover', Colors.HalboDanger),
} satisfies Pictures<'brands'>;
