import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { exhibits as dialogs } from '@/ui/dialogs/exhibits';
import { FlashMessages } from '@/ui/dialogs/flash';
import { exhibits as drawings } from '@/ui/drawings/exhibits';
import { Layers } from '@/ui/layers/Layer';
import { exhibits as loaders } from '@/ui/loaders/exhibits';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { loadFonts } from '@/ui/theme/loadFonts';
import { W } from '@/ui/theme/window';
import { buttons, frames, inputs, pickers, texts } from './exhibits';

const rooms = { texts, buttons, inputs, pickers, frames, loaders, dialogs, drawings };
type Room = keyof typeof rooms;

/** Every component in every state, for whoever builds a screen. */
export function Gallery() {
  const [ready, setReady] = useState(false);
  const [room, setRoom] = useState<Room>('texts');
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  if (!ready) return null;
  return (
    <SafeAreaProvider>
      <NavigationContainer documentTitle={{ formatter: () => 'Mi Halbo: components' }}>
        <Layers>
          <ScrollView key={room} role="main" style={styles.page} contentContainerStyle={styles.content}>
            <HalboText role="heading" text="Mi Halbo" textType="medium" textStyle={styles.title} />
            <View role="tablist" style={styles.rooms}>
              {(Object.keys(rooms) as Room[]).map((name) => (
                <Pressable
                  key={name}
                  role="tab"
                  aria-selected={name === room}
                  onPress={() => setRoom(name)}
                  style={[styles.room, name === room && styles.open]}
                >
                  <HalboText text={name} textType="medium" color={name === room ? Colors.HalboBlanco : undefined} />
                </Pressable>
              ))}
            </View>
            {rooms[room].map(({ name, show }) => (
              <View key={name} style={styles.exhibit}>
                <HalboText text={name} textType="book" textStyle={styles.name} />
                {show()}
              </View>
            ))}
          </ScrollView>
          <FlashMessages />
        </Layers>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { alignSelf: 'center', width: W, padding: 16, gap: 24 },
  rooms: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  room: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: Colors.HalboGrey2,
  },
  open: { backgroundColor: Colors.HalboBackgroundCalendar },
  title: { fontSize: 24 },
  exhibit: { gap: 8 },
  name: { fontSize: 12, color: Colors.HalboPlomoTexto },
});
