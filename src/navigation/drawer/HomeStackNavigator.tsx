import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUnread } from '@/features/notifications';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { initiateBiometricAuth } from '@/store/account/actions';
import { selectSettingsState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { Screen } from '../Screen';

/** The home under the main header: menu, logo, and the bell with the number of unread notifications. */
export function HomeStackNavigator() {
  const dispatch = useDispatch();
  const { biometricType } = useSelector(selectSettingsState);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the home is built
  useEffect(() => {
    TrackEventUxCamWithUser('Notificaciones');
    dispatch(initiateBiometricAuth({ biometricType }));
  }, []);

  return (
    <View style={styles.home}>
      <MainHeader />
      <View style={styles.home}>
        <Screen of="Home" />
      </View>
    </View>
  );
}

function MainHeader() {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const unread = useUnread();
  const label = unread ? `Notificaciones, ${unread} sin leer` : 'Notificaciones';
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Pressable
        style={styles.button}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        accessibilityRole="button"
        accessibilityLabel="Menú"
      >
        <Drawing name="BurgerMenu" width={24} height={24} color={Colors.HalboCeleste} />
      </Pressable>
      <Drawing name="LogoHorizontal" width={0.244 * W} height={0.122 * W} label="Mi Halbo" />
      <Pressable
        style={styles.button}
        onPress={() => navigation.navigate('Notifications')}
        accessibilityRole="button"
        accessibilityLabel={label}
      >
        <Drawing name="NotificationIconHome" width={28} height={28} color={Colors.HalboCeleste} />
        {unread > 0 && (
          <View style={styles.badge}>
            <HalboText
              text={unread > 99 ? '99+' : String(unread)}
              textType={HalboTextType.MEDIUM}
              color={Colors.HalboBlanco}
              textStyle={unread > 99 ? styles.many : styles.few}
            />
          </View>
        )}
      </Pressable>
    </View>
  );
}

const badge = 0.049 * W;
const styles = StyleSheet.create({
  home: { flex: 1, backgroundColor: Colors.HalboBackground },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    backgroundColor: Colors.HalboBackground,
  },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: badge,
    height: badge,
    borderRadius: badge / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.HalboRojo,
  },
  few: { fontSize: 11, lineHeight: 13 },
  many: { fontSize: 9, lineHeight: 12 },
});
