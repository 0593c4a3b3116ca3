import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { getValueConfiguration } from '@/session/configuration';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import type { SuccessCiteType, SuccessData } from '../../data/records';
import { useResultConfiguration } from '../../useResultConfiguration';

/** Without `text` the record's message is shown, and without `picture` the configured one. */
type Content = { title: string; text?: string; picture?: DrawingName };

const booked = 'Cita agendada';
const contents: Record<SuccessCiteType, Content> = {
  promotion: { title: '¡Listo!', picture: 'ConfirmPromotion' },
  plan: {
    title: 'Promoción comprada',
    text: 'Tu promoción se compró exitosamente. \n¡Nos vemos pronto!.',
    picture: 'ConfirmPackage',
  },
  MultipleTherapy: { title: 'Agendamiento exitoso', text: '¡Nos vemos pronto!', picture: 'EmpyDoctors' },
  online: { title: booked, picture: 'SuccessOnline' },
  presential: { title: booked },
  exemptCite: { title: booked, picture: 'PermitePago' },
  L: { title: 'Pago exitoso', picture: 'TarjetaVerificada' },
};

/** The end of every checkout that shows no appointment in detail. */
export default function SuccessScreen() {
  const [result] = useState(useSelector(selectPayment).successData);
  useParamsGuard(!!result);
  return result && <Success {...result} />;
}

function Success({ typeCite, message }: SuccessData) {
  useScreenTracking('Pantalla de éxito / Cita agendada');
  const navigation = useNavigation();
  const { configuration, dialog } = useResultConfiguration(3);
  const { title, text, picture } = contents[typeCite];
  const back = () => navigation.goBack();
  const openPackages = () =>
    navigation.reset({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'MyPurchasedPromotions' }] });

  return (
    <ResultPage
      picture={<Configured uri={getValueConfiguration(configuration, 'IMAGE', 1)} width={64} height={64} />}
      title={title}
      text={text ?? message ?? 'Tu cita se agendó exitosamente. ¡Nos vemos pronto!'}
      buttons={
        typeCite === 'plan' ? (
          <>
            <HalboButton text="Ir a mis promociones" handleButtonClick={openPackages} />
            <HalboButton text="Volver al inicio" buttonType={HalboButtonType.TERCIARY} handleButtonClick={back} />
          </>
        ) : (
          <HalboButton text={typeCite === 'MultipleTherapy' ? 'Cerrar' : 'Volver al inicio'} handleButtonClick={back} />
        )
      }
    >
      <Row justify="center">
        {picture ? (
          <Drawing name={picture} height={illustrationHeight} />
        ) : (
          <Configured uri={getValueConfiguration(configuration, 'IMAGE', 2)} width={271} height={illustrationHeight} />
        )}
      </Row>
      {dialog}
    </ResultPage>
  );
}

/** Holds its place while the configuration is on its way, so that nothing moves when it comes. */
const Configured = ({ uri, ...size }: { uri: string; width: number; height: number }) =>
  uri ? <RemoteImage vector uri={uri} {...size} /> : <View style={size} />;
