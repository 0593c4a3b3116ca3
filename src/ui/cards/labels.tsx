import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { type Tone, tones } from '@/ui/theme/tones';
import type { TextVariant } from '@/ui/theme/typography';
import { Card } from './Card';

type Label = { text: string; tone?: Tone };

/** The state of a record: a dot or an icon in its colour, and readable words. `color` is one that the server has sent. */
export const Status = ({
  text,
  tone = 'neutral',
  icon,
  color,
  variant = 'small',
}: Label & { icon?: DrawingName; color?: string; variant?: TextVariant }) => (
  <Row gap={6} style={styles.status}>
    {icon ? (
      <Drawing name={icon} width={16} height={16} color={color ?? tones[tone].accent} />
    ) : (
      <View style={[styles.dot, { backgroundColor: color ?? tones[tone].accent }]} />
    )}
    <Txt variant={variant} bold tone={tone}>
      {text}
    </Txt>
  </Row>
);

/** A short mark on a tinted ground: a discount, a modality, a count. */
export const Badge = ({ text, tone = 'info' }: Label) => (
  <View style={[styles.badge, { backgroundColor: tones[tone].fill }]}>
    <Txt variant="caption" bold tone={tone}>
      {text}
    </Txt>
  </View>
);

/** A sentence that the patient should not miss, in a tinted box. */
export const Notice = ({
  tone = 'info',
  icon = 'InfoIcon',
  children,
}: {
  tone?: Tone;
  icon?: DrawingName;
  children: ReactNode;
}) => (
  <Card tone={tone}>
    <Row>
      <Drawing name={icon} width={22} height={22} color={tones[tone].text} />
      <Txt variant="small">{children}</Txt>
    </Row>
  </Card>
);

type PriceProps = {
  label: string;
  /** A number is written as "$12.50"; a text stands as it is. */
  amount: number | string | null | undefined;
  total?: boolean;
  /** A price that no longer holds. */
  struck?: boolean;
  tone?: Tone;
};

/** One line of a bill. */
export const PriceRow = ({ label, amount, total, struck, tone }: PriceProps) => (
  <Row gap={12} justify="space-between">
    <Txt variant={total ? 'subtitle' : 'body'} tone={tone}>
      {label}
    </Txt>
    <Txt variant={total ? 'subtitle' : 'body'} tone={tone} style={[styles.amount, struck && styles.struck]}>
      {typeof amount === 'string' ? amount : `$${formatNumber(amount ?? 0)}`}
    </Txt>
  </Row>
);

const styles = StyleSheet.create({
  status: { flexShrink: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  badge: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 12 },
  amount: { flexShrink: 0 },
  struck: { textDecorationLine: 'line-through' },
});
