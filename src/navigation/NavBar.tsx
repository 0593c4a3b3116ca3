import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { startAgainAt } from '@/session/navigation';
import type { RouteName } from '@/session/routes';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { routes } from './routes';

type Tab = { route: RouteName; label: string; on: DrawingName; off: DrawingName };
const tabs: Tab[] = [
  { route: 'RiVuzur', label: 'Inicio', on: 'HomeIcon', off: 'HomeIconOutline' },
  { route: 'Meeting', label: 'Citas', on: 'AppoimentIcon', off: 'AppointmentIconOutline' },
  { route: 'MyTreatmentsScreen', label: 'Tratamientos', on: 'TreatmentIcon', off: 'TreatmentIconOutline' },
  { route: 'ResultExams', label: 'Resultados', on: 'ResultsIcon', off: 'ResultsIconOutline' },
  { route: 'Delivery', label: 'Domicilio', on: 'DeliveryIcon', off: 'DeliveryIconOutline' },
];
const isTab = (name: RouteName) => tabs.some(({ route }) => route === name);
/** Leaving these screens by a tab would lose a payment under way. */
const paying: RouteName[] = ['Payment', 'PayNuvei', 'CardsNuvei'];

/** Takes the open screens, from the section's own to the one that is shown. */
type Props = { open: RouteName[] };

export const NavBarWithConditionalRendering = ({ open }: Props) =>
  routes[open.at(-1)!].bar === false ? null : <NavBar open={open} />;

export function NavBar({ open }: Props) {
  const { bottom } = useSafeAreaInsets();
  const current = open.at(-1)!;
  const active = open.findLast(isTab); // a detail belongs to the section it was opened from
  const inert = paying.includes(current);

  return (
    <View style={[NavBarStyles.container, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {tabs.map(({ route, label, on, off }) => {
        const chosen = route === active;
        return (
          <Pressable
            key={route}
            disabled={inert}
            style={[NavBarStyles.tab, inert && NavBarStyles.inert]}
            onPress={() => current !== route && startAgainAt(route)}
            accessibilityRole="tab"
            accessibilityState={{ selected: chosen }}
            aria-selected={chosen}
          >
            <Drawing
              name={chosen ? on : off}
              width={22}
              height={22}
              color={chosen ? Colors.HalboCeleste : Colors.GreyDark1}
            />
            <HalboText
              text={label}
              textType={chosen ? HalboTextType.MEDIUM : HalboTextType.BOOK}
              numberLines={1}
              textStyle={chosen ? NavBarStyles.halboTextCeleste : NavBarStyles.halboTextDarkGray}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

/** As large as the longest label can be in a fifth of the window. */
const fontSize = Math.min(12, 0.031 * W);
export const NavBarStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    backgroundColor: Colors.HalboBlanco,
    borderTopWidth: 1,
    borderTopColor: '#ddd',
  },
  tab: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  inert: { opacity: 0.3 },
  halboTextCeleste: { marginTop: 4, fontSize, color: Colors.HalboCeleste },
  halboTextDarkGray: { marginTop: 4, fontSize, color: Colors.GreyDark1 },
});
