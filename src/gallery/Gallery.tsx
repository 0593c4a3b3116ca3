import '@/app/sharedCode';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FlashMessages } from '@/ui/dialogs/flash';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import { Layers } from '@/ui/layers/Layer';
import { HalboText } from '@/ui/text/HalboText';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { loadFonts } from '@/ui/theme/loadFonts';
import { W } from '@/ui/theme/window';
import { buttons } from './buttons';
import { dialogs } from './dialogs';
import { drawings } from './drawings';
import type { Exhibits, Show } from './exhibits';
import { frames } from './frames';
import { inputs } from './inputs';
import { layout } from './layout';
import { loaders } from './loaders';
import { pickers } from './pickers';
import { text } from './text';
import { theme } from './theme';

const groups: Record<string, Exhibits> = {
  layout,
  text,
  buttons,
  inputs,
  pickers,
  dialogs,
  loaders,
  frames,
  drawings,
  theme,
};
/** What a new screen takes in place of an older component. */
const instead: Record<string, string> = {
  HalboText: 'Txt',
  HalboTextParts: 'Txt, with Bold in it',
  ButtonCustomHalbo: 'HalboButton, or CardButton in a card',
  IconCustom: 'Drawing',
  Loader: 'LoadingState, or EmptyState where there is nothing',
  CustomBackgroundHalbo: 'Page',
};
const everything = Object.values(groups).flatMap((exhibits) => Object.entries(exhibits));

/** Every component in every state: the first place to look before writing a new one. */
export function Gallery() {
  const [ready, setReady] = useState(false);
  const [group, setGroup] = useState('layout');
  const [wanted, setWanted] = useState('');
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  if (!ready) return null;

  const found = everything.filter(([name, states]) =>
    [name, ...Object.keys(states)].some((one) => one.toLowerCase().includes(wanted.trim().toLowerCase())),
  );
  return (
    <SafeAreaProvider>
      <NavigationContainer documentTitle={{ formatter: () => 'Mi Halbo: components' }}>
        <Layers>
          <ScrollView
            key={group}
            style={styles.page}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
          >
            <View>
              <HalboText role="heading" aria-level={1} text="Components" textType="medium" textStyle={styles.title} />
              <HalboText text="A tab is a folder of src/ui, and a component a file in it." textType="book" />
            </View>
            <HalboTextInputSearch hasIcon placeholder="Find by name" text={wanted} onChangeText={setWanted} />
            <View role="tablist" style={styles.groups}>
              {Object.keys(groups).map((name) => (
                <Pressable
                  key={name}
                  role="tab"
                  aria-selected={name === group && !wanted}
                  onPress={() => {
                    setGroup(name);
                    setWanted('');
                  }}
                  style={[styles.group, name === group && !wanted && styles.open]}
                >
                  <HalboText
                    text={name}
                    textType="medium"
                    color={name === group && !wanted ? Colors.HalboBlanco : undefined}
                  />
                </Pressable>
              ))}
            </View>
            {found.length === 0 && <HalboText text="Nothing has this name." textType="book" />}
            {(wanted ? found : Object.entries(groups[group]!)).map(([name, states]) => (
              <Component key={name} name={name} states={states} />
            ))}
          </ScrollView>
          <FlashMessages />
        </Layers>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

const Component = ({ name, states }: { name: string; states: Record<string, Show> }) => (
  <View style={styles.component}>
    <HalboText
      role="heading"
      aria-level={2}
      text={name}
      textType="medium"
      style={styles.whole}
      textStyle={styles.name}
    />
    {instead[name] && (
      <Txt variant="small" bold tone="warning" style={styles.whole}>
        {`Not for new screens: take ${instead[name]}.`}
      </Txt>
    )}
    {Object.entries(states).map(([state, show]) =>
      typeof show === 'function' ? (
        <View key={state} style={styles.destination}>
          {show(state)}
        </View>
      ) : (
        <View key={state} style={[styles.whole, styles.state]}>
          <HalboText text={state} textType="book" textStyle={styles.caption} />
          {show}
        </View>
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { alignSelf: 'center', width: W, paddingHorizontal: 16, paddingVertical: 24, gap: 16 },
  title: { fontSize: 24 },
  groups: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  group: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: Colors.HalboGrey2,
  },
  open: { backgroundColor: Colors.HalboBackgroundCalendar },
  component: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 24 },
  name: { fontSize: 18 },
  whole: { width: '100%' },
  destination: { maxWidth: '100%' },
  state: { gap: 4 },
  caption: { fontSize: 14, color: Colors.HalboPlomoTexto },
});
