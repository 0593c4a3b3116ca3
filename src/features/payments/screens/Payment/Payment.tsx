import { Pressable, StyleSheet, View } from 'react-native';
import { normaliseValue } from '@/core/amounts';
import { typedPhone } from '@/core/checks';
import { Constant } from '@/core/settings';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Notice, PriceRow } from '@/ui/cards/labels';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Page } from '@/ui/frames/Page';
import { Column, Divider, Row } from '@/ui/frames/Row';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import type { BillingData } from '../../data/records';
import { type InvoiceForm, identityCard, taxpayer } from './invoice';
import { type PaymentProps, usePaymentAction } from './usePaymentAction';

const money = (amount: number | null | undefined) => normaliseValue(String(amount ?? 0));

export function Payment(props: PaymentProps) {
  const { billing, checkout, politics, task } = props;
  const action = usePaymentAction(props);
  return (
    <Page title="Datos de facturación" subtitle="Completa los datos de facturación">
      <InvoiceFields form={action.form} change={action.change} invalid={action.invalid} />
      {checkout.typeReserve === 'C' && <InvoiceDetail totals={billing.totales} />}
      {action.showExams && <CardButton text="Ver exámenes a pagar" kind="secondary" onPress={action.showExams} />}
      <Row gap={12}>
        <CheckedHalbo
          type="checked"
          label="Acepto los Términos y condiciones"
          checked={action.acceptTermine}
          invalid={action.invalid('terms')}
          onPress={action.toggleTerms}
        />
        <Column gap={0}>
          <TermsLink before="Acepto los " text="Términos y condiciones" onPress={action.openTerms} />
          {!action.isAcceptedPolitics && (
            <TermsLink
              before="y "
              text={politics?.leyendaPoliticas ?? 'Política de Protección de Datos Personales'}
              onPress={action.openPolicy}
            />
          )}
        </Column>
      </Row>
      {action.canPay ? (
        <ButtonCustomHalbo
          type="buttonValue"
          textButton="Continuar"
          total={`$${money(billing.totales?.total)}`}
          disabled={task.busy}
          onPress={action.validateAndCreateVirtualTransaction}
        />
      ) : (
        <Notice tone="warning">{Constant.noPermissionPay}</Notice>
      )}
      <ModalActions
        type="selectMethodBuy"
        isVisible={action.choosingMethod}
        nameButtom1="Seleccionar tarjeta"
        onPressFunction1={() => action.chooseMethod('saved')}
        nameButtom2="Agregar otro método de pago"
        onPressFunction2={() => action.chooseMethod('new')}
        onPressFunctionCancel={() => action.chooseMethod(null)}
      />
    </Page>
  );
}

const documentTypes = [
  { label: 'Cédula', value: identityCard },
  { label: 'RUC', value: taxpayer },
];

type FieldsProps = Pick<ReturnType<typeof usePaymentAction>, 'form' | 'change' | 'invalid'>;

function InvoiceFields({ form, change, invalid }: FieldsProps) {
  const person = form.documentType === identityCard;
  const field = (name: keyof InvoiceForm, labelText: string, maxLength?: number) => ({
    labelText,
    placeholder: labelText.replace(' *', ''),
    maxLength,
    autoCapitalize: 'none' as const,
    autoCorrect: false,
    value: form[name],
    invalid: invalid(name),
    onChangeText: (text: string) => change({ [name]: text }),
  });
  return (
    <Card>
      <View>
        <HalboPicker
          labelText="Elige tu documento *"
          title="Tipo de documentación"
          placeholder="Tipo de documentación"
          items={documentTypes}
          item={documentTypes[person ? 0 : 1]}
          isNullable={false}
          invalid={invalid('documentType')}
          onItemChange={({ value }) => change({ documentType: value, identification: '', nameRuc: '' })}
        />
        <HalboInput
          {...field('identification', 'Número de documento *', person ? 10 : 13)}
          placeholder="Cédula/RUC"
          keyboardType="numeric"
        />
        {person ? (
          <>
            <HalboInput {...field('firstName', 'Primer nombre', 50)} />
            <HalboInput {...field('firstSurname', 'Primer apellido', 50)} />
            <HalboInput {...field('secondSurname', 'Segundo apellido', 50)} />
          </>
        ) : (
          <HalboInput {...field('nameRuc', 'Razón social *')} />
        )}
        <HalboInput {...field('direction', 'Dirección *', 300)} />
        <HalboInput
          {...field('phone', 'Teléfono *')}
          keyboardType="numeric"
          onChangeText={(text) => change({ phone: typedPhone(text, form.phone) })}
        />
        <HalboInput
          {...field('email', 'Email *', 100)}
          keyboardType="email-address"
          onChangeText={(email) => change({ email: email.toLowerCase() })}
        />
      </View>
    </Card>
  );
}

const InvoiceDetail = ({ totals }: { totals: BillingData['totales'] }) => (
  <Card label="Detalle de factura">
    <SectionHead title="Detalle de factura" />
    <PriceRow label="Subtotal" amount={`$${money(totals?.subtotal)}`} tone="neutral" />
    <PriceRow label="Crédito/convenio:" amount={`-$${money(totals?.creditoConvenio)}`} tone="neutral" />
    <PriceRow label="Descuento aplicado:" amount={`-$${money(totals?.descuentoAplicado)}`} tone="neutral" />
    <PriceRow label="IVA:" amount={`+$${money(totals?.iva)}`} tone="neutral" />
    <Divider />
    <PriceRow label="Total:" amount={money(totals?.total)} total />
  </Card>
);

const TermsLink = ({ before, text, onPress }: { before: string; text: string; onPress: () => void }) => (
  <Pressable role="link" aria-label={text} onPress={onPress} style={styles.link}>
    <Txt variant="small">
      {before}
      <Txt variant="small" bold tone="info" style={styles.underlined}>
        {text}
      </Txt>
    </Txt>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
});
