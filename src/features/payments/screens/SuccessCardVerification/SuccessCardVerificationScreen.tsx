import { useNavigation } from '@react-navigation/native';
import { useScreenTracking } from '@/session/tracking';
import { postRegisterNuveiPayment } from '@/store/payments/actions';
import { request } from '@/store/request';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { BackBar } from '@/ui/frames/BackBar';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Row } from '@/ui/frames/Row';
import { chargeNuvei } from '../../charge';
import { followNuveiPayment, type GatewayContext, openSavedCards, useGatewayContext, userAsPayer } from '../../gateway';
import { usePaymentTask } from '../../usePaymentTask';

/** The new card is verified; "Continuar" pays with it. */
export default function SuccessCardVerificationScreen() {
  useScreenTracking('Pantalla de éxito / agregar tarjeta');
  const payment = useGatewayContext(({ verifyCardPayload }) => !!verifyCardPayload?.data);
  return payment && <SuccessCardVerification payment={payment} />;
}

function SuccessCardVerification({ payment }: { payment: GatewayContext }) {
  const navigation = useNavigation();
  const task = usePaymentTask();
  const dispatchGetListCards = () => task.run(openSavedCards);

  const dispatchRegisterNuveiPayment = async () => {
    const idPreTransaccion = payment.codigoPreTransaccion;
    const tokenNuvei = payment.verifyCardPayload?.data?.tokenNuvei;
    const body = { ...userAsPayer(payment), datosTarjetaSuscrita: null, tokenNuvei };
    const answer = await chargeNuvei(idPreTransaccion, () =>
      request(postRegisterNuveiPayment({ idPreTransaccion }, body)),
    );
    if (followNuveiPayment(payment, 'code', answer)) return;
    task.refuse('Código inválido', answer.data.mensajeNuvei, dispatchGetListCards);
  };

  return (
    <>
      {/* Not every phone has a back key, and a refused card would leave no way out. */}
      <BackBar onPress={() => navigation.goBack()} />
      <ResultPage
        picture={<Drawing name="SuccessRoundedIcon" width={55} height={55} />}
        title="Autenticación exitosa"
        text="Tu tarjeta se confirmó con éxito."
        buttons={<HalboButton text="Continuar" handleButtonClick={() => task.run(dispatchRegisterNuveiPayment)} />}
      >
        <Row justify="center">
          <Drawing name="TarjetaVerificada" height={illustrationHeight} />
        </Row>
      </ResultPage>
      {task.status}
    </>
  );
}
