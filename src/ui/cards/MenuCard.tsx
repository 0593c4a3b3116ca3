import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { Card } from './Card';

type Props = { drawing?: DrawingName; title: string; text?: string | null; onPress: () => void };

/** One entry of a hub: it leads to another screen. */
export const MenuCard = ({ drawing, title, text, onPress }: Props) => (
  <Card onPress={onPress}>
    <Row gap={12} style={{ minHeight: 32 }}>
      {drawing && <Drawing name={drawing} width={56} height={56} color={Colors.HalboCeleste} />}
      <Column>
        <Txt bold>{title}</Txt>
        {!!text && (
          <Txt variant="small" tone="neutral">
            {text}
          </Txt>
        )}
      </Column>
      <Drawing name="RightArrowIcon" width={24} height={24} color={Colors.HalboCeleste} />
    </Row>
  </Card>
);
