import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { getReservationDetail } from '@/features/payments';
import { mapLink } from '@/platform/links/mapLink';
import { QueryStatus } from '@/session/QueryStatus';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { openPage } from '@/ui/dialogs/PolicyLink';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';

const readAdmission = () => {
  const { payment, familyGroup, versionControl } = reduxState.getState();
  return {
    code: (payment.successData && payment.reservationCode) || 0,
    name: capitalizeFirstWord(familyGroup.updateSelectFamiliar.primerNombre),
    codigoRastreo: versionControl.codigoRastreo,
  };
};

export default function KYUScheduledScreen() {
  useScreenTracking('Pantalla de éxito / Cita agendada');
  const navigation = useNavigation();
  const [{ code, name, codigoRastreo }] = useState(readAdmission);
  const enabled = useParamsGuard(!!code);
  const detail = useQuery([code], () => getReservationDetail(code, codigoRastreo), { enabled });
  if (!enabled) return null;

  const place = detail.data?.datosUbicacion;
  const directions = mapLink(place?.latitud, place?.longitud);
  return (
    <ResultPage
      picture={
        <>
          <View style={styles.check}>
            <Drawing name="Check" width={34} height={34} color={Colors.HalboBlanco} />
          </View>
          <Txt variant="display" tone="info" center>
            {name}
          </Txt>
        </>
      }
      title="¡Te estamos esperando!"
      buttons={
        <>
          <HalboButton
            text="Como llegar"
            disabled={!directions}
            greyed={!directions}
            handleButtonClick={() => directions && openPage(directions)}
          />
          <HalboButton
            text="Ir al inicio"
            buttonType={HalboButtonType.SECONDARY}
            handleButtonClick={() => navigation.navigate('RiVuzur')}
          />
        </>
      }
    >
      {detail.error ? (
        <QueryStatus query={detail} />
      ) : (
        <Row justify="center">
          <Drawing name="ReservationConfirmed" height={illustrationHeight} />
        </Row>
      )}
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  check: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Colors.HalboCeleste,
  },
});
