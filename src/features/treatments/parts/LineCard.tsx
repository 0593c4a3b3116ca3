import { StyleSheet, View } from 'react-native';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Badge, Status } from '@/ui/cards/labels';
import type { DrawingName } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Txt } from '@/ui/text/Txt';
import type { Tone } from '@/ui/theme/tones';

/** A line of text; `value` follows `text` in its own colour: "Orden expirada: " and a red date. */
export type LineRow = { text: string; value?: string; tone?: Tone };
export type LineButton<Action> = { text: string; action: Action; filled?: boolean; icon?: DrawingName };

/** What a line shows and offers. A pure function makes it, and names what each button does. */
export type LineView<Action extends string> = {
  title: string;
  status: { text: string; tone: 'success' | 'warning'; check?: boolean };
  badge?: string;
  rows: LineRow[];
  /** A question below the rows. */
  link?: { text: string; action: Action };
  picture?: string | null;
  buttons: LineButton<Action>[];
};

type Props<Action extends string> = { view: LineView<Action>; onAction: (action: Action) => void };

/** No more fit beside the picture; others stand above them. */
const buttonsInRow = 2;

/** One ordered service, in a treatment or in a list of orders. */
export function LineCard<Action extends string>({ view, onAction }: Props<Action>) {
  const { title, status, badge, rows, link, picture, buttons } = view;
  const renderButton = ({ text, action, filled, icon }: LineButton<Action>) => (
    <CardButton
      key={`${text}-${filled}`}
      text={text}
      kind={filled ? 'primary' : 'link'}
      icon={icon}
      onPress={() => onAction(action)}
    />
  );
  return (
    <Card label={title || undefined}>
      {!!badge && <Badge text={badge} />}
      <Row style={styles.header}>
        <Column>
          <Txt bold tone="info">
            {title}
          </Txt>
        </Column>
        <Status text={status.text} tone={status.tone} icon={status.check ? 'CheckGreen' : undefined} />
      </Row>
      {rows.length > 0 && (
        <View style={styles.rows}>
          {rows.map(({ text, value, tone = 'info' }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
            <Txt key={index} variant="small">
              {text}
              {!!value && (
                <Txt variant="small" bold tone={tone}>
                  {value}
                </Txt>
              )}
            </Txt>
          ))}
        </View>
      )}
      {link && <CardButton kind="link" text={link.text} onPress={() => onAction(link.action)} style={styles.link} />}
      {buttons.length > buttonsInRow && (
        <Row justify="flex-end">{buttons.slice(0, -buttonsInRow).map(renderButton)}</Row>
      )}
      <Row>
        <RemoteImage uri={picture} width={32} height={32} fallback="MyTreatmentsHome" />
        <Row wrap justify="flex-end" style={styles.buttons}>
          {buttons.slice(-buttonsInRow).map(renderButton)}
        </Row>
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start' },
  rows: { gap: 2 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  buttons: { flex: 1 },
});
