import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteName } from '@/session/routes';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { routes } from './routes';

/** The bar over a screen: "Atrás", and on a few screens the logo or a way to the settings of that screen. */
export function Header({ name }: { name: RouteName }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.side}>{name !== 'LoadingScreen' && <Back name={name} />}</View>
        {routes[name].header === 'logo' && (
          <Drawing name="LogoHorizontal" width={0.244 * W} height={0.122 * W} label="Mi Halbo" />
        )}
        <View style={[styles.side, styles.end]}>
          {name === 'HealthSynchronizationCardsScreen' && <HealthSettings />}
        </View>
      </View>
    </View>
  );
}

function Back({ name }: { name: RouteName }) {
  const navigation = useNavigation();
  const { home } = routes[name];
  if (!home && !navigation.canGoBack()) return null;
  const back = () => (home ? navigation.navigate('RiVuzur') : navigation.goBack());
  return (
    <Pressable style={styles.back} onPress={back} accessibilityRole="button">
      <Drawing name="FlechaIzquierda" width={0.06 * W} height={0.06 * W} color={Colors.HalboAzul} />
      <HalboText text="Atrás" textType={HalboTextType.MEDIUM} textStyle={styles.word} />
    </Pressable>
  );
}

function HealthSettings() {
  const navigation = useNavigation();
  const open = () => navigation.reset({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'UsagePermissionsScreen' }] });
  return (
    <Pressable style={styles.icon} onPress={open} accessibilityRole="button" accessibilityLabel="Permisos de uso">
      <Drawing name="Gear" width={20} height={20} color={Colors.HalboCeleste} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.HalboHeader },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  side: { flex: 1, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  back: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  word: { fontSize: 18 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
