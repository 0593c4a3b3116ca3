import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import type { Convention, PostPriceData } from '@/features/booking/data/records';
import { Card } from '@/ui/cards/Card';
import { Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';

type Props = {
  price?: Pick<PostPriceData, 'valor' | 'valorCanalVirtual' | 'porcentajeDescuento' | 'mensajeDescuento'>;
  convention: Convention | null;
  children?: ReactNode;
};

export function PriceCard({ price, convention, children }: Props) {
  const regular = price?.valor ?? 0;
  const discount = price?.porcentajeDescuento ?? 0;
  return (
    <Card label="Precio">
      <SectionHead title="Precio" />
      {price && (
        <Row gap={16} justify="center">
          {!!convention?.rutaImagenConvenio && (
            <RemoteImage uri={convention.rutaImagenConvenio} width={86} height={62} />
          )}
          <View>
            {regular > 0 && (
              <Txt variant="small" tone="danger" center>
                Precio normal{' '}
                <Txt variant="small" tone="danger" style={styles.struck}>{`$${formatNumber(regular)}`}</Txt>
              </Txt>
            )}
            <Txt variant="display" tone="info" center>
              {`$${formatNumber(price.valorCanalVirtual ?? 0)}`}
            </Txt>
          </View>
        </Row>
      )}
      {discount > 0 && (
        <Txt variant="small" bold tone="info" center>
          {`*Se aplicó un ${discount} %${price?.mensajeDescuento ?? ''}`}
        </Txt>
      )}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
