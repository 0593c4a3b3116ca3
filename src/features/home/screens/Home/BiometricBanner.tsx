import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { renderErrorCatch } from '@/core/log';
import { BiometricType } from '@/core/settings';
import { biometrics } from '@/platform/biometrics';
import { RequiredAsyncData, storeDataAsync } from '@/platform/storage/asyncData';
import { biometricLock } from '@/session/biometricLock';
import { reduxState } from '@/store/access';
import { SetActivacionExitosa, SetTBiometriaDisponible } from '@/store/account/actions';
import { selectSettingsState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { IconButton } from '@/ui/buttons/CardButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { Gradient } from '@/ui/images/Gradient';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';

const bannerKey = 'mostrarBanner';

const checkSensor = async () => {
  const { error } = await biometrics.query();
  if (!error) reduxState.dispatch(SetTBiometriaDisponible(true));
  if (error !== 'notEnrolled') return;
  reduxState.dispatch(SetTBiometriaDisponible(false));
  await biometricLock.choose(BiometricType.None);
};

const isStillOffered = async () => {
  if (biometricLock.on) await storeDataAsync(bannerKey, 'false');
  return !biometricLock.on && (await RequiredAsyncData(bannerKey)) !== 'false';
};

/** Offers the biometric lock until it has been switched on or declined. */
export function BiometricBanner() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { biometriaDisponible, activacionExitosa } = useSelector(selectSettingsState);
  const [offered, setOffered] = useState(false);
  if (offered && activacionExitosa) setOffered(false);

  useEffect(() => {
    dispatch(SetActivacionExitosa(false)); // it is kept on the phone, and may be left from the last run
    checkSensor().catch((error) => renderErrorCatch('Home', 'checkSensor', error));
    isStillOffered().then(setOffered);
  }, [dispatch]);

  if (!offered || !biometriaDisponible) return null;
  const decline = () => {
    storeDataAsync(bannerKey, 'false');
    dispatch(SetActivacionExitosa(true));
  };
  return (
    // The light end lies under the icon, so that the words stay readable.
    <Gradient colors={['#3EDCFF', '#1C89EE', '#0805A1']} locations={[0, 0.08, 0.8]} angle={90} style={styles.banner}>
      <Pressable role="button" onPress={() => navigation.navigate('Settings')} style={styles.link}>
        <Drawing name="FaceId" width={28} height={28} color={Colors.HalboBlanco} />
        <Txt bold tone="inverse">
          Activar ingreso biométrico
        </Txt>
      </Pressable>
      <IconButton icon="close" label="Cerrar la invitación" color={Colors.HalboBlanco} onPress={decline} />
    </Gradient>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', borderRadius: rounded },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingLeft: 16 },
});
