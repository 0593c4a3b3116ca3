import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { lessMotion } from '@/ui/layers/motion';
import { W } from '@/ui/theme/window';
import { TabBar, type TabBarProps } from './TabBar';

type Props<K extends string> = TabBarProps<K> & {
  /** The page of a tab. It is first drawn when the tab is first opened. */
  renderPage: (key: K) => ReactNode;
  /** Stands between the bar and the pages: a filter. */
  belowBar?: ReactNode;
};

/** Pages side by side, chosen by a tap or a swipe. It fills the room that is left. */
export function Tabs<K extends string>({ tabs, selected, onSelect, renderPage, belowBar }: Props<K>) {
  const [swiping, setSwiping] = useState(false);
  const index = tabs.findIndex(({ key }) => key === selected);
  return (
    <>
      <TabBar tabs={tabs} selected={selected} onSelect={onSelect} />
      {belowBar}
      <TabView
        lazy
        navigationState={{ index, routes: tabs.map(({ key }) => ({ key })) }}
        onIndexChange={(next) => next === index || onSelect(tabs[next]!.key)}
        onSwipeStart={() => setSwiping(true)}
        onSwipeEnd={() => setSwiping(false)}
        animationEnabled={!lessMotion()}
        initialLayout={{ width: W }}
        renderTabBar={() => null}
        renderScene={({ route: { key } }) => (
          <View style={[styles.page, swiping ? styles.moving : key !== selected && styles.hidden]}>
            {renderPage(key)}
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // A mouse would select text instead of swiping, and press the button that has travelled with it.
  page: { flex: 1, userSelect: 'none' },
  moving: Platform.OS === 'web' ? { pointerEvents: 'none' } : {},
  // Keeps the browser's focus out of the pages beside the screen. Phones ignore it.
  hidden: { visibility: 'hidden' } as ViewStyle,
});
