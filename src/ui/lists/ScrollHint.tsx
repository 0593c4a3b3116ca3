import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import {
  type FlatList,
  Pressable,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { lessMotion } from '@/ui/layers/motion';
import { Colors } from '@/ui/theme/colors';
import { sharedStyles } from '@/ui/theme/styles';
import { typeScale } from '@/ui/theme/typography';

type Scroller = { ref: RefObject<(FlatList & ScrollView) | null> } & Required<
  Pick<ScrollViewProps, 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'>
>;
type Props = { style?: StyleProp<ViewStyle>; children: (scroller: Scroller) => ReactNode };

/**
 * Shows an arrow below a list while the list goes on; a tap on it scrolls on. Spread what `children` gets on the list.
 * Whatever is longer than the frame leaves room for the arrow all the time, so that nothing moves as it comes and goes.
 */
export function ScrollHint({ style, children }: Props) {
  const list = useRef<FlatList & ScrollView>(null);
  const arrow = useRef<ArrowHandle>(null);
  const sizes = useRef({ frame: 0, content: 0, offset: 0 });
  const measure = (change: Partial<typeof sizes.current>) => {
    const { frame, content, offset } = Object.assign(sizes.current, change);
    const scrolls = frame > 0 && content - frame > line;
    arrow.current?.show(scrolls && (content - (frame - room) - offset > line ? 'arrow' : 'room'));
  };
  const scrollOn = () => {
    const { frame, content, offset } = sizes.current;
    const seen = frame - room;
    const next = Math.min(offset + 0.8 * seen, content - seen);
    const animated = !lessMotion();
    if (list.current?.scrollToOffset) list.current.scrollToOffset({ offset: next, animated });
    else list.current?.scrollTo({ y: next, animated });
  };
  return (
    <View style={[styles.frame, style]} onLayout={({ nativeEvent }) => measure({ frame: nativeEvent.layout.height })}>
      {children({
        ref: list,
        onContentSizeChange: (_, content) => measure({ content }),
        onScroll: ({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y }),
        // With more, Android drops events, and the last one may be among them.
        scrollEventThrottle: 16,
      })}
      <Arrow ref={arrow} onPress={scrollOn} />
    </View>
  );
}

type Shown = false | 'room' | 'arrow';
type ArrowHandle = { show: (shown: Shown) => void };

/**
 * It keeps its own state, so that the list is not drawn again as it comes and goes. Who uses keys or a screen reader
 * scrolls without it.
 */
function Arrow({ ref, onPress }: { ref: Ref<ArrowHandle>; onPress: () => void }) {
  const [shown, setShown] = useState<Shown>(false);
  useImperativeHandle(ref, () => ({ show: setShown }), []);
  if (!shown) return null;
  if (shown === 'room') return <View style={styles.room} />;
  return (
    <Pressable testID="more-below" tabIndex={-1} aria-hidden onPress={onPress} style={[styles.room, styles.cut]}>
      <View style={[sharedStyles.shadow, styles.arrow]}>
        <Drawing name="IconDown" width={14} height={8} color={Colors.HalboCeleste} />
      </View>
    </Pressable>
  );
}

/** So little may stay hidden without an arrow. */
const line = typeScale.body.lineHeight;
const room = 28;

const styles = StyleSheet.create({
  frame: { flexShrink: 1, alignSelf: 'stretch' },
  room: { alignItems: 'center', justifyContent: 'center', height: room },
  cut: { borderTopWidth: 1, borderColor: Colors.HalboGrey2 },
  arrow: { alignItems: 'center', justifyContent: 'center', width: 44, height: 22, borderRadius: 11 },
});
