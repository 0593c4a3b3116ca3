import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { validateCharacter } from '@/core/checks';
import { useScreenTracking } from '@/session/tracking';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { HalboInputFormat } from '@/ui/inputs/HalboInputFormat';
import type { Mask } from '@/ui/inputs/mask';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { LinkMode } from '../../data/records';
import type { GatewayContext } from '../../gateway';
import { Brands, SecuritySeal } from '../../parts/marks';
import { PaymentLinkButton } from '../../parts/PaymentLinkOffer';
import { offersLink } from '../../requestPaymentLink';
import { cvvLength } from './cardForm';
import { usePayNewAction } from './usePayNewAction';

export function PayNew({ payment }: { payment: GatewayContext }) {
  useScreenTracking('Información');
  const { task, form, change, offersPlaceToPay, onlyPlaceToPay, ...action } = usePayNewAction(payment);
  return (
    <Page
      title="Información de pago"
      footer={
        !onlyPlaceToPay && (
          <ButtonCustomHalbo
            type="buttonValue"
            textButton="Pagar"
            total={`$${payment.price}`}
            disabled={task.busy}
            onPress={action.generateTransaction}
          />
        )
      }
    >
      {offersPlaceToPay && (
        <Card>
          <Row justify="space-between">
            <Brands names={['Diners', 'Discover']} />
            <CardButton
              text="Click aquí"
              label="Click aquí para pagar con Diners o Discover"
              kind="secondary"
              onPress={action.openPlaceToPay}
            />
          </Row>
        </Card>
      )}
      {!onlyPlaceToPay && <CardFields form={form} change={change} invalid={action.invalid} />}
      {offersLink(payment) && <LinkSection onChoose={action.shareCite} />}
      {task.status}
    </Page>
  );
}

const hidden = (count: number): Mask => Array.from({ length: count }, () => [/\d/]);
const numberMask: Mask = [...hidden(4), '-', ...hidden(4), '-', ...hidden(4), '-', /\d/, /\d/, /\d/, /\d/];
const expiryMask: Mask = [...hidden(2), '/', ...hidden(2)];
const secret = {
  keyboardType: 'numeric',
  showObfuscatedValue: true,
  obfuscationCharacter: 'X',
  autoComplete: 'off',
  autoCorrect: false,
} as const;

type FieldsProps = Pick<ReturnType<typeof usePayNewAction>, 'form' | 'change' | 'invalid'>;

const CardFields = ({ form, change, invalid }: FieldsProps) => (
  <Card>
    <Brands names={['Visa', 'Mastercard', 'American', 'Alia']} />
    <View>
      <HalboInput
        labelText="Nombre del tarjeta habiente *"
        maxLength={100}
        autoCapitalize="characters"
        value={form.name}
        invalid={invalid('name')}
        onChangeText={(name) => validateCharacter(name) && change({ name })}
      />
      <HalboInputFormat
        {...secret}
        labelText="Número de tarjeta *"
        mask={numberMask}
        value={form.number}
        invalid={invalid('number')}
        onChangeText={(number) => change({ number })}
      />
      <Row style={styles.pair}>
        <Column>
          <HalboInputFormat
            {...secret}
            labelText="Fecha de vencimiento *"
            placeholder="MM/AA"
            mask={expiryMask}
            value={form.expiry}
            invalid={invalid('expiry')}
            onChangeText={(expiry) => change({ expiry })}
          />
        </Column>
        <Column>
          <HalboInputFormat
            {...secret}
            labelText="Código de seguridad *"
            placeholder="CVV"
            mask={hidden(cvvLength(form.number))}
            value={form.cvv}
            invalid={invalid('cvv')}
            onChangeText={(cvv) => change({ cvv })}
          />
        </Column>
      </Row>
    </View>
    <SecuritySeal />
  </Card>
);

function LinkSection({ onChoose }: { onChoose: (mode: LinkMode) => void }) {
  const [open, setOpen] = useState(false);
  return (
    <Card>
      <Pressable role="button" aria-expanded={open} onPress={() => setOpen(!open)}>
        <Row justify="space-between" style={styles.question}>
          <Txt bold>¿Problemas para realizar el pago?</Txt>
          <Drawing name={open ? 'ArrowUp' : 'Down'} width={24} height={24} color={Colors.HalboCeleste} />
        </Row>
      </Pressable>
      {open && (
        <>
          <Txt tone="neutral">Pídele a alguien que pague esto por ti.</Txt>
          <PaymentLinkButton onChoose={onChoose} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ pair: { alignItems: 'flex-end' }, question: { minHeight: 44 } });
