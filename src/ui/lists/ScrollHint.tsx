import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { Colors } from '@/ui/theme/colors';
import { gutter, sharedStyles } from '@/ui/theme/styles';

type Listeners = Required<
  Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'>
>;
type Props = {
  style?: StyleProp<ViewStyle>;
  /** How far above the lower edge the arrow stands. */
  bottom?: number;
  children: (listeners: Listeners) => ReactNode;
};

/** Shows an arrow at the lower edge while a list goes on below it. Spread the listeners on the list. */
export function ScrollHint({ style, bottom = -6, children }: Props) {
  const arrow = useRef<ArrowHandle>(null);
  const sizes = useRef({ window: 0, content: 0, offset: 0 });
  const measure = (change: Partial<typeof sizes.current>) => {
    const { window, content, offset } = Object.assign(sizes.current, change);
    // A page's lower margin is nothing to scroll to.
    arrow.current?.show(window > 0 && content - window - offset > gutter);
  };
  return (
    <View style={[styles.frame, style]}>
      {children({
        onLayout: ({ nativeEvent }) => measure({ window: nativeEvent.layout.height }),
        onContentSizeChange: (_, content) => measure({ content }),
        onScroll: ({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y }),
        // With more, Android drops events, and the last one may be among them.
        scrollEventThrottle: 16,
      })}
      <Arrow ref={arrow} bottom={bottom} />
    </View>
  );
}

type ArrowHandle = { show: (shown: boolean) => void };

/** It keeps its own state, so that the list is not drawn again as it comes and goes. */
function Arrow({ ref, bottom }: { ref: Ref<ArrowHandle>; bottom: number }) {
  const [shown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ show: setShown }), []);
  if (!shown) return null;
  return (
    <View testID="more-below" style={[sharedStyles.shadow, styles.arrow, { bottom }]}>
      <Drawing name="IconDown" width={14} height={8} color={Colors.HalboCeleste} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1, alignSelf: 'stretch' },
  arrow: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 22,
    borderRadius: 11,
    pointerEvents: 'none',
  },
});
