import {
  Component,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { H, W } from '@/ui/theme/window';
import { onBackKey, useFocus } from './device';
import { lessMotion, move } from './motion';

/** From back to front. Whatever is opened, and in whatever order, it lies where its name stands. */
const order = ['dialog', 'spinner', 'splash', 'offline', 'banner', 'lock', 'lockNotice'] as const;

type Props = {
  level: (typeof order)[number];
  /** False leaves what lies beneath in use. */
  blocks?: boolean;
  /** What the back key and Escape do while this layer is the topmost; without it they do nothing. */
  onBack?: () => void;
  /** Comes and goes gently; `useEntrance` lets its contents join in. */
  animated?: boolean;
  children: ReactNode;
};
type Open = Props & { id: string; leaving?: boolean; fail: (error: unknown) => void };

let open: readonly Open[] = [];
const readers = new Set<() => void>();
const change = (next: readonly Open[]) => {
  open = next;
  for (const read of readers) read();
};
const subscribe = (read: () => void) => {
  readers.add(read);
  return () => {
    readers.delete(read);
  };
};
const drop = (id: string) => change(open.filter((one) => one.id !== id));
const topmost = (layers: readonly Open[]) => layers.findLastIndex(({ blocks = true, leaving }) => blocks && !leaving);

/** Gives the back key to the topmost open layer. False when there is none, and the key is the screen's. */
export const topBack = () => {
  const layer = open[topmost(open)];
  layer?.onBack?.();
  return !!layer;
};

/**
 * Shows its children above every screen. They are declared where they belong, in the screen's own code, but drawn at the
 * root: what the screen offers through a React context doesn't reach them.
 */
export function Layer({ level, blocks, onBack, animated, children }: Props) {
  const id = useId();
  const [error, fail] = useState<unknown>();
  useLayoutEffect(() => {
    const layer = { id, level, blocks, onBack, animated, children, fail };
    change(
      open.some((one) => one.id === id)
        ? open.map((one) => (one.id === id ? layer : one))
        : [...open, layer].sort((a, b) => order.indexOf(a.level) - order.indexOf(b.level)),
    );
  }, [id, level, blocks, onBack, animated, children]);
  useLayoutEffect(
    () => () => {
      if (lessMotion()) drop(id);
      else change(open.flatMap((one) => (one.id !== id ? one : one.animated ? { ...one, leaving: true } : [])));
    },
    [id],
  );
  if (error) throw error;
  return null;
}

/** What fails in a layer fails in the screen that has opened it, and not in the whole app. */
class Guard extends Component<Pick<Open, 'fail' | 'children'>, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch = (error: unknown) => this.props.fail(error);
  override render = () => !this.state.failed && this.props.children;
}

// A browser measures its edges only after the first drawing.
const edges = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: W, height: H },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** Stands once, at the root: the app, and above it the open layers. Only the topmost blocking one can be used. */
export function Layers({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(
    subscribe,
    () => open,
    () => open,
  );
  const activeIndex = topmost(layers);
  const covered = activeIndex >= 0;
  useEffect(() => (covered ? onBackKey(topBack) : undefined), [covered]);
  return (
    <SafeAreaProvider initialMetrics={edges}>
      {/* Android draws edge to edge and no longer shrinks the window: screens and dialogs all get their room here. */}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <View style={styles.fill}>
          <Sheet inactive={covered}>{children}</Sheet>
          {layers.map((layer, place) => (
            <Sheet key={layer.id} layer={layer} inactive={place < activeIndex || !!layer.leaving}>
              <Guard fail={layer.fail}>{layer.children}</Guard>
            </Sheet>
          ))}
        </View>
      </KeyboardAvoidingView>
    </SafeAreaProvider>
  );
}

const Entrance = createContext(new Animated.Value(1));

/** Goes from 0 to 1 while the layer around comes, and back while it goes. */
export const useEntrance = () => useContext(Entrance);

function Sheet({ layer, inactive, children }: { layer?: Open; inactive: boolean; children: ReactNode }) {
  const { id, animated = false, leaving = false, blocks = true } = layer ?? {};
  const view = useRef<View>(null);
  const [entrance] = useState(() => new Animated.Value(animated && !lessMotion() ? 0 : 1));
  useFocus(view, inactive, !!layer && blocks);
  useEffect(() => {
    if (animated) move(entrance, leaving ? 0 : 1, 220, () => leaving && id && drop(id));
  }, [entrance, animated, leaving, id]);
  return (
    <Animated.View
      ref={view}
      role={layer ? undefined : 'main'}
      aria-hidden={inactive}
      style={[
        layer ? StyleSheet.absoluteFill : styles.fill,
        leaving ? styles.gone : !blocks && styles.through,
        animated && { opacity: entrance },
      ]}
    >
      <Entrance value={entrance}>{children}</Entrance>
    </Animated.View>
  );
}

// As rules of a style sheet: written into the element itself, a browser doesn't know "box-none".
const styles = StyleSheet.create({
  fill: { flex: 1 },
  through: { pointerEvents: 'box-none' },
  gone: { pointerEvents: 'none' },
});
