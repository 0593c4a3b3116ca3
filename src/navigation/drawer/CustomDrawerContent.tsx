import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Constant } from '@/core/settings';
import { getSyncState } from '@/session/healthLink';
import { logout } from '@/session/logout';
import type { RouteName } from '@/session/routes';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectSignInState } from '@/store/account/selectors';
import { setNavbar } from '@/store/home/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { moveFocusTo } from '@/ui/layers/device';
import { ScrollHint } from '@/ui/lists/ScrollHint';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { noOutline } from '@/ui/theme/styles';
import { H, W } from '@/ui/theme/window';

type Entry = { label: string; icon: DrawingName; onPress: () => void };

/** The home is drawn first. The menu follows unasked, because a swipe shows it before it counts as open. */
export function CustomDrawerContent(props: DrawerContentComponentProps) {
  const open = useDrawerStatus() === 'open';
  const [due, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), open ? 0 : 1000);
    return () => clearTimeout(timer);
  }, [open]);
  return (due || open) && <Menu {...props} />;
}

function Menu({ navigation: drawer }: DrawerContentComponentProps) {
  const navigation = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { nombre } = useSelector(selectSignInState);
  const dispatch = useDispatch();
  const closed = useDrawerStatus() === 'closed';
  const menu = useRef<View>(null);
  useEffect(() => {
    if (!closed) moveFocusTo(menu.current);
  }, [closed]);

  const close = () => drawer.closeDrawer();
  const open = (route: RouteName, first?: () => void) => () => {
    first?.();
    navigation.dispatch(CommonActions.navigate(route));
    close();
  };
  const openHealth = async () => {
    const { isActivitySynced, isGarminSynced } = await getSyncState();
    const linked = isActivitySynced || isGarminSynced;
    open(linked ? 'HealthSynchronizationCardsScreen' : 'UsagePermissionsScreen')();
  };
  const leave = () => {
    close();
    logout(true);
  };

  const entries: Entry[] = [
    {
      label: 'Agendar cita médica',
      icon: 'AppointmentIconOutline2',
      onPress: open('Meeting', () => dispatch(setNavbar('Meeting'))),
    },
    { label: 'Mis promociones', icon: 'Promotions', onPress: open('Promotions') },
    {
      label: 'Familia y amigos',
      icon: 'Family',
      onPress: open('FamilyGroup', () => dispatch(saveTipoFlujo('perfil/migrupo'))),
    },
    { label: 'Doctores favoritos', icon: 'Heart', onPress: open('FavoriteDoctorsScreen') },
    { label: 'Solicitar historia clínica', icon: 'HistoryClinic', onPress: open('MedicalRecord') },
    { label: 'Ubicaciones', icon: 'Ubicacion', onPress: open('Locations') },
    { label: 'Sincronización Google Fit', icon: 'GFit', onPress: openHealth },
    { label: 'Cuéntanos tu experiencia', icon: 'Experiencia', onPress: open('YourExperience') },
    { label: 'Ajustes', icon: 'Gear', onPress: open('Settings') },
    { label: 'Política de protección de \ndatos personales', icon: 'Terminos', onPress: open('Politicas') },
    { label: 'Cerrar sesión', icon: 'Out', onPress: leave },
  ];

  return (
    <View
      ref={menu}
      tabIndex={-1}
      style={[styles.menu, closed && hidden, { paddingTop: top + 16, paddingBottom: bottom + 8 }]}
    >
      <View style={styles.user}>
        <Drawing name="Avatar" width={0.1707 * W} height={0.1707 * W} />
        <HalboText text={nombre ?? 'no name'} textType={HalboTextType.MEDIUM} style={styles.name} />
      </View>
      <View style={styles.line} />
      <ScrollHint style={styles.name}>
        {(scroller) => (
          <ScrollView {...scroller}>
            {entries.map((entry) => (
              <CustomDrawerItem key={entry.label} {...entry} />
            ))}
          </ScrollView>
        )}
      </ScrollHint>
      <HalboText
        text={`${Constant.tipoAmbiente} Versión: ${Constant.appVersion}`}
        textType={HalboTextType.BOOK}
        color={Colors.HalboTextBlack}
        textStyle={styles.version}
      />
    </View>
  );
}

export function CustomDrawerItem({ label, icon, onPress }: Entry) {
  return (
    <Pressable style={styles.entry} onPress={onPress} accessibilityRole="button">
      <Drawing name={icon} width={0.026 * H} height={0.026 * H} color={Colors.HalboCeleste} />
      <HalboText
        text={label}
        textType={HalboTextType.BOOK}
        color={Colors.GreyDark1}
        numberLines={2}
        style={styles.name}
        textStyle={styles.label}
      />
    </Pressable>
  );
}

/** A browser would go on reading the closed menu aloud, and lead the keyboard through it. Phones don't know the word. */
const hidden = { visibility: 'hidden', transition: 'visibility 0.3s' } as ViewStyle;

const styles = StyleSheet.create({
  menu: { flex: 1, ...noOutline, backgroundColor: Colors.HalboBlanco },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  name: { flex: 1 },
  line: { height: 1, backgroundColor: Colors.HalboLine },
  entry: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 4,
  },
  label: { fontSize: 16 },
  version: { fontSize: 12, textAlign: 'right', paddingHorizontal: 16, paddingTop: 8 },
});
