import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Constant } from '@/core/settings';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Row } from '@/ui/frames/Row';
import { useResultConfiguration } from '../../useResultConfiguration';

/** A payment link is on the clipboard; says how long the reservation waits for it. */
export default function LinkPaySuccessScreen() {
  const navigation = useNavigation();
  const [result] = useState(useSelector(selectPayment).successData);
  const { dialog } = useResultConfiguration(4);
  useEffect(() => {
    if (!result) showDangerMsg(Constant.messageParameterError);
  }, [result]);

  return (
    <ResultPage
      picture={<Drawing name="Notif" width={64} height={64} />}
      title="Generaste un link de pago"
      text={result?.message ?? 'Tienes hasta las [00:00] para realizar el pago y no perder la cita.'}
      buttons={<HalboButton text="Entendido" handleButtonClick={() => navigation.navigate('RiVuzur')} />}
    >
      <Row justify="center">
        <Drawing name="Ilustre" height={illustrationHeight} />
      </Row>
      {dialog}
    </ResultPage>
  );
}
