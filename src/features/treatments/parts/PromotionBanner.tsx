import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { starred } from '@/core/texts';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { Gradient } from '@/ui/images/Gradient';
import { Bold, Txt } from '@/ui/text/Txt';
import { gap, gutter, rounded } from '@/ui/theme/styles';
import type { LineAgreement } from '../data/records';

export const hasAgreement = (agreement: LineAgreement | undefined) =>
  !!agreement?.nombreConvenio && agreement.nombreConvenio !== 'NINGUNO';

type Props = {
  withAgreement: boolean;
  /** What a private patient is told, with *bold* parts, and the picture beside it. */
  offer: string;
  picture: DrawingName;
  children?: ReactNode;
};

export const PromotionBanner = ({ withAgreement, offer, picture, children }: Props) => (
  // The light end stays behind the picture, where no white text stands.
  <Gradient angle={90} colors={['#0805A1', '#1C89EE', '#3EDCFF']} locations={[0, 0.8, 1]} style={styles.banner}>
    <Row>
      <Column gap={gap}>
        <Txt variant="subtitle" bold={false} tone="inverse">
          {starred(withAgreement ? '*Compra y gestiona*\ntu *tratamiento *sin *filas*' : offer).map(
            ({ text, strong }) => (strong ? <Bold key={text}>{text}</Bold> : text),
          )}
        </Txt>
        {children}
      </Column>
      <Drawing name={withAgreement ? 'Discount_Cart' : picture} width={64} height={64} />
    </Row>
  </Gradient>
);

const styles = StyleSheet.create({ banner: { padding: gutter, borderRadius: rounded } });
