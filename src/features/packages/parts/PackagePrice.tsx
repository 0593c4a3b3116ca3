import { StyleSheet, Text } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { PackageItem } from '../data/records';

const dollars = (amount: number | null) => `$${formatNumber(amount ?? 0)}`;

/** The price to pay, after the earlier one where there is a discount. */
export function PackagePrice({ packageItem, large }: { packageItem: PackageItem; large?: boolean }) {
  const { porcentajeDescuento, valorAnteriorPaquete, valorTotalPaquete } = packageItem;
  const before = dollars(valorAnteriorPaquete);
  return (
    <Row wrap justify={large ? 'center' : undefined} style={styles.row}>
      {(porcentajeDescuento ?? 0) > 0 && (
        <Txt variant={large ? 'body' : 'small'} tone={large ? 'danger' : 'neutral'}>
          {!large && 'Antes: '}
          <Text style={styles.struck}>{before}</Text>
        </Txt>
      )}
      <Txt variant={large ? 'display' : 'subtitle'} tone="info">
        {dollars(valorTotalPaquete)}
      </Txt>
    </Row>
  );
}

const styles = StyleSheet.create({ row: { rowGap: 0 }, struck: { textDecorationLine: 'line-through' } });
