import { createDrawerNavigator } from '@react-navigation/drawer';
import { W } from '@/ui/theme/window';
import { CustomDrawerContent } from './CustomDrawerContent';
import { HomeStackNavigator } from './HomeStackNavigator';

const Drawer = createDrawerNavigator();

export default function DrawerNavigation() {
  return (
    <Drawer.Navigator
      initialRouteName="HomeStack"
      drawerContent={(props) => <CustomDrawerContent {...props} />}
      screenOptions={{
        drawerType: 'front',
        drawerStyle: { width: 0.784 * W },
        overlayAccessibilityLabel: 'Cerrar el menú',
        headerShown: false,
      }}
    >
      <Drawer.Screen name="HomeStack" component={HomeStackNavigator} />
    </Drawer.Navigator>
  );
}
