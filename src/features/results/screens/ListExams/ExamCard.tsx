import { View } from 'react-native';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { Exam } from '../../data/records';

const icons: Record<string, DrawingName> = { LAB: 'CircleLaboratory', PROC: 'CircleProcedure', IMG: 'CirleImage' };

export function ExamCard({ item, onPressViewResults }: { item: Exam; onPressViewResults: () => void }) {
  const icon = icons[item.tipo ?? ''];
  return (
    <Card label={item.nombreServicio ?? 'Resultado'}>
      <View>
        <Txt bold numberOfLines={2}>
          {item.nombreServicio}
        </Txt>
        <Txt variant="small" tone="neutral" numberOfLines={1}>
          {item.nombreOrigenResultado}
        </Txt>
        <Txt variant="small" tone="neutral" numberOfLines={1}>
          {item.nombreSucursal}
        </Txt>
        <Txt variant="small">Realizado: {item.dia}</Txt>
      </View>
      <Row justify={icon ? 'space-between' : 'flex-end'}>
        {icon && <Drawing name={icon} width={40} height={40} />}
        <CardButton text="Ver resultados" onPress={onPressViewResults} />
      </Row>
    </Card>
  );
}
