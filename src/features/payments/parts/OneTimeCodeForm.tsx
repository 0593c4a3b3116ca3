import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { canalOrigen } from '@/core/http';
import { useScreenTracking } from '@/session/tracking';
import { selectUserId } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { failed, useChecks } from '@/ui/inputs/checks';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { Bold, Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { GatewayAnswer, NuveiCard, VerifyCardBody } from '../data/records';
import type { PaymentTask } from '../usePaymentTask';

type Props = {
  title: string;
  picture: DrawingName;
  /** The first words of the instruction. */
  purpose: string;
  button: string;
  task: PaymentTask;
  codeTransaction: number;
  /** The new card that the code is for; null for a payment. */
  card: NuveiCard | null;
  verify: (body: VerifyCardBody) => Promise<{ data: GatewayAnswer; message: string }>;
  onApproved: (message: string) => void;
  onNoMoreAttempts: () => void;
};

/** Asks for the code that the bank has sent, for a new card or for a payment. */
export function OneTimeCodeForm({
  task,
  codeTransaction,
  card,
  verify,
  onApproved,
  onNoMoreAttempts,
  ...texts
}: Props) {
  useScreenTracking('OTP Autenticación de tarjeta');
  const virusu = useSelector(selectUserId);
  const [code, setCode] = useState('');
  const problems = failed([['code', !code.trim() && 'Campo código de seguridad de tarjeta es requerido']]);
  const { pass, invalid } = useChecks(problems, task.setMissing);

  const send = async () => {
    if (!pass()) return;
    const { data, message } = await verify({
      virusu,
      codigoTransaccion: codeTransaction,
      valorOTP: code,
      datosTarjetaSuscrita: card,
      canalOrigenDigital: canalOrigen,
    });
    setCode('');
    if (data.estado === 'APPROVED') onApproved(message);
    else if (data.estado === 'PENDING') task.refuse('Código inválido', data.mensajeNuvei);
    else task.refuse('No se permiten más intentos', data.mensajeNuvei, onNoMoreAttempts);
  };
  const submit = () => task.run(send);

  return (
    <Page title={texts.title} footer={<HalboButton text={texts.button} handleButtonClick={submit} />}>
      <Card style={styles.card}>
        <Drawing name={texts.picture} width={64} height={64} />
        <Txt center>
          <Txt bold tone="info">
            {texts.purpose}
          </Txt>{' '}
          ingresa el <Bold>código de seguridad</Bold> enviado a tu teléfono y/o correo electrónico.
        </Txt>
        <HalboInput
          hasNoLabel
          hasSVG
          renderSVG={<Drawing name="Candado" width={18} height={18} color={Colors.HalboAzul} />}
          placeholder="Código de seguridad (OTP)"
          keyboardType="numeric"
          autoComplete="one-time-code"
          maxLength={100}
          value={code}
          invalid={invalid('code')}
          onChangeText={setCode}
          onSubmitEditing={submit}
          styleContainer={styles.field}
        />
      </Card>
      {task.status}
    </Page>
  );
}

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 12 }, field: { alignSelf: 'stretch' } });
