import { StyleSheet } from 'react-native';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';

export const DateLine = ({ day, hour }: { day: string | null; hour: string | null }) => (
  <Row wrap style={cardStyles.tightRows}>
    <Txt>{day}</Txt>
    <Txt tone="info" bold>
      {hour}
    </Txt>
  </Row>
);

export const cardStyles = StyleSheet.create({
  // Cards side by side are equally tall, with their buttons on one line.
  card: { flexGrow: 1, gap: 4 },
  buttons: { marginTop: 'auto', paddingTop: 8 },
  apart: { marginRight: 'auto' },
  tightRows: { rowGap: 0 },
});
