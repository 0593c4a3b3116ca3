import { StyleSheet, View } from 'react-native';
import { formatNumber, normaliseValue } from '@/core/amounts';
import { capitalizeFirstWord } from '@/core/texts';
import { TaskStatus } from '@/session/TaskStatus';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { Card } from '@/ui/cards/Card';
import { Notice, PriceRow } from '@/ui/cards/labels';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Divider, Row } from '@/ui/frames/Row';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { Txt } from '@/ui/text/Txt';
import type { LaboratoryExam } from '../../data/records';
import { isPayable } from './exams';
import type { DetailsLaboratoryTreatementProps } from './useDetailsLaboratoryTreatementAction';

const allowed = { drawing: 'Permitido', text: 'Pago permitido por este canal' } as const;
const notAllowed = { drawing: 'NoPermitido', text: 'Pago no permitido por este canal' } as const;

export function DetailsLaboratoryTreatement(props: DetailsLaboratoryTreatementProps) {
  const { order, exams, ticked, amounts, task } = props;
  const total = `$${formatNumber(amounts.total)}`;
  return (
    <Page
      title={capitalizeFirstWord(order.descripcionOrden)}
      subtitle={`Paciente: ${props.nombrePaciente}`}
      footer={
        order.permitePago === 'S' ? (
          <ButtonCustomHalbo
            type="buttonValue"
            textButton="Pagar"
            total={total}
            aria-label={`Pagar ${total}`}
            onPress={props.handleLaboratoryTreatmentPayment}
          />
        ) : (
          <Notice tone="warning">{order.mensajePago || notAllowed.text}</Notice>
        )
      }
    >
      <Card>
        {exams.map((exam) => (
          <DetalleOrderLaboratory
            key={`${exam.codigoEmpresa}-${exam.numeroOrden}-${exam.lineaDetalle}`}
            exam={exam}
            checked={ticked.includes(exam)}
            onPress={() => props.toggleExam(exam)}
          />
        ))}
        <Divider />
        <PriceRow label="Subtotal" amount={`$ ${formatNumber(amounts.subtotal)}`} />
        {props.showsIva && <PriceRow label="IVA" amount={`$ ${formatNumber(amounts.iva)}`} />}
      </Card>
      {[allowed, notAllowed].map(({ drawing, text }) => (
        <Row key={drawing}>
          <Drawing name={drawing} width={25} height={25} />
          <Txt variant="small" tone="neutral">
            {text}
          </Txt>
        </Row>
      ))}
      <TaskStatus task={task} dialog={infoDialog} />
    </Page>
  );
}

type RowProps = { exam: LaboratoryExam; checked: boolean; onPress: () => void };

function DetalleOrderLaboratory({ exam, checked, onPress }: RowProps) {
  const payable = isPayable(exam);
  const name = capitalizeFirstWord(exam.nombrePrestacion);
  const price = `$ ${normaliseValue(exam.total)}`;
  const tone = payable ? undefined : 'neutral';
  return (
    <View style={styles.exam}>
      <CheckedHalbo
        type="checked"
        checked={checked}
        disabled={!payable}
        label={payable ? `${name}, ${price}` : `${name}, ${price}, ${notAllowed.text}`}
        onPress={onPress}
      >
        <Txt tone={tone} style={styles.name}>
          {name}
        </Txt>
        <Txt tone={tone} style={styles.price}>
          {price}
        </Txt>
        <Drawing name={(payable ? allowed : notAllowed).drawing} width={25} height={25} />
      </CheckedHalbo>
    </View>
  );
}

const styles = StyleSheet.create({
  // The check box reaches beyond its mark; neighbours must not overlap.
  exam: { paddingVertical: 6 },
  name: { flex: 1 },
  price: { flexShrink: 0 },
});
