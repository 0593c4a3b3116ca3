import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constant } from '@/core/settings';
import { MessagePage } from '@/platform/webview/MessagePage';
import { useScreenTracking } from '@/session/tracking';
import { Card } from '@/ui/cards/Card';
import { PriceRow } from '@/ui/cards/labels';
import { Page } from '@/ui/frames/Page';
import { Divider } from '@/ui/frames/Row';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { GatewayContext } from '../../gateway';
import { Brands, SecuritySeal } from '../../parts/marks';
import { PaymentLinkOffer } from '../../parts/PaymentLinkOffer';
import { offersLink } from '../../requestPaymentLink';
import { addCardPage } from './addCardPage';
import { usePayNuveiAction } from './usePayNuveiAction';

export function PayNuvei({ payment }: { payment: GatewayContext }) {
  useScreenTracking('Información');
  const { status, script, onMessage, shareCite } = usePayNuveiAction(payment);
  return (
    <Page title="Información de pago">
      <Brands names={['Visa', 'Mastercard', 'American', 'Alia', 'Diners', 'Discover']} />
      <Card>
        <PriceRow label="Total a pagar:" amount={`$${payment.price}`} total />
      </Card>
      <CardForm script={script} onMessage={onMessage} />
      <Txt variant="caption" tone="neutral" center>
        *Guardaremos tu tarjeta para futuras compras, podrás eliminarla después si lo deseas.
      </Txt>
      <SecuritySeal />
      {offersLink(payment) && (
        <>
          <Divider />
          <PaymentLinkOffer onChoose={shareCite} />
        </>
      )}
      {status}
    </Page>
  );
}

function CardForm(page: { script: string; onMessage: (text: string) => void }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  return (
    <View style={styles.form}>
      {state !== 'failed' && (
        <MessagePage
          {...page}
          html={addCardPage}
          baseUrl={Constant.baseURINuvei}
          title="Datos de la tarjeta"
          onLoad={() => setState('ready')}
          onError={() => setState('failed')}
        />
      )}
      {state !== 'ready' && (
        <View style={styles.cover}>
          <LoadingState
            loading
            error={state === 'failed' ? 'No se pudo cargar el formulario de pago, revisa tu conexión a internet' : null}
            retry={() => setState('loading')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { height: 300 },
  cover: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: Colors.HalboBackground },
});
