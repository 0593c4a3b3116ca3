import { Pressable, StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter, rounded } from '@/ui/theme/styles';

export type TabBarProps<K extends string> = {
  tabs: readonly { key: K; title: string; icon?: DrawingName }[];
  selected: K;
  onSelect: (key: K) => void;
};

/** The switch above tabbed pages, or alone where nothing is swiped. */
export function TabBar<K extends string>({ tabs, selected, onSelect, flush }: TabBarProps<K> & { flush?: boolean }) {
  return (
    <View role="tablist" style={[styles.bar, !flush && styles.inset]}>
      {tabs.map(({ key, title, icon }) => {
        const active = key === selected;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={active}
            onPress={() => active || onSelect(key)}
            style={[styles.tab, active && styles.active]}
          >
            {icon && (
              <Drawing name={icon} width={20} height={20} color={active ? Colors.HalboBlanco : Colors.HalboAzul} />
            )}
            <Txt variant={tabs.length > 2 ? 'small' : 'body'} bold center tone={active ? 'inverse' : undefined}>
              {title}
            </Txt>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 3, borderRadius: rounded + 3, backgroundColor: Colors.HalboLightGray },
  inset: { marginHorizontal: gutter, marginTop: 4, marginBottom: gap },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44, padding: 2, borderRadius: rounded },
  active: { backgroundColor: Colors.HalboCeleste },
});
