import { type ReactNode, useId, useState } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer, useEntrance } from '@/ui/layers/Layer';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { noOutline, sharedStyles } from '@/ui/theme/styles';
import { H } from '@/ui/theme/window';

/** The backdrop of the dialogs that ask for more attention. */
export const dark: ViewStyle = { paddingHorizontal: '5%', backgroundColor: 'rgba(0, 0, 0, 0.5)' };

/** For a `HalboButton` as wide as the card. */
export const wide = { style: { alignSelf: 'stretch', marginTop: 20 }, innerStyle: { width: '100%' } } as const;

type CardProps = {
  icon?: ReactNode;
  /** The heading, drawn unless empty. */
  title?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  /** What a screen reader calls the dialog when it has no heading. */
  label?: string;
  /** Something to choose from: a screen reader doesn't read it out at once, as it does a message. */
  list?: boolean;
  enters?: 'slide' | 'fade';
  /** A tap beside the card. */
  onBackdrop?: () => void;
  backdropStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  /** Stay in sight below the text, which scrolls when it is longer than the window. */
  buttons?: ReactNode;
  children?: ReactNode;
};
type Props = CardProps & {
  isVisible?: boolean;
  level?: 'dialog' | 'offline' | 'lockNotice';
  /** The back key and Escape. A dialog never hides itself: whoever shows it does, in what it hands over here. */
  onBack?: () => void;
};

/** The one dialog under all dialogs. */
export function Dialog({ isVisible, level = 'dialog', onBack, ...card }: Props) {
  if (!isVisible) return null;
  return (
    <Layer level={level} onBack={onBack} animated>
      <Card {...card} />
    </Layer>
  );
}

function Card({
  icon,
  title,
  titleStyle,
  label,
  list,
  enters = 'slide',
  onBackdrop,
  backdropStyle,
  cardStyle,
  buttons,
  children,
}: CardProps) {
  const text = useId();
  const [height, setHeight] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = length > height + 1;
  const { top, bottom } = useSafeAreaInsets();
  const entrance = useEntrance();
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [enters === 'slide' ? H / 3 : 0, 0] });
  return (
    <View style={[sharedStyles.modalOpacity, { paddingTop: top + 10, paddingBottom: bottom + 10 }, backdropStyle]}>
      <Pressable tabIndex={-1} aria-hidden onPress={onBackdrop} style={StyleSheet.absoluteFill} />
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={title || label}
        aria-describedby={list ? undefined : text}
        tabIndex={-1}
        style={[sharedStyles.modalContainer, styles.card, cardStyle, { transform: [{ translateY }] }]}
      >
        <ScrollView
          id={text}
          tabIndex={scrolls ? 0 : undefined}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          onContentSizeChange={(_, content) => setLength(content)}
          style={[styles.scroll, scrolls && styles.cut]}
          contentContainerStyle={styles.content}
          alwaysBounceVertical={false}
        >
          {!!icon && <View style={styles.icon}>{icon}</View>}
          {!!title && (
            <HalboText
              role="heading"
              text={title}
              textType={HalboTextType.MEDIUM}
              style={styles.wide}
              textStyle={[styles.title, titleStyle]}
            />
          )}
          {children}
        </ScrollView>
        {buttons}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, ...noOutline },
  // A link at the end of the text is as tall as a finger, and reaches into the margin above the buttons.
  scroll: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch', marginBottom: -12 },
  cut: { borderBottomWidth: 1, borderColor: Colors.HalboGrey2 },
  icon: { marginBottom: 12 },
  wide: { alignSelf: 'stretch' },
  content: { alignItems: 'center', paddingBottom: 14 },
  title: { textAlign: 'center' },
});
