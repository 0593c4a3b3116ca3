import { useEffect, useEffectEvent, useRef } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Indicator } from '@/ui/loaders/LoadingOverlay';

const pullDistance = 80;

/** React Native's own does nothing in a browser. The scroll view is handed to it as its child. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const refresh = useEffectEvent(() => refreshing || onRefresh?.());
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const removed = new AbortController();
    const options = { passive: true, signal: removed.signal };
    let start: Touch | undefined;
    const begin = ({ touches }: TouchEvent) => {
      start = element.lastElementChild?.scrollTop ? undefined : touches[0];
    };
    const end = ({ changedTouches: [touch] }: TouchEvent) => {
      if (!start || !touch) return;
      if (touch.clientY - start.clientY > pullDistance + Math.abs(touch.clientX - start.clientX)) refresh();
    };
    element.addEventListener('touchstart', begin, options);
    element.addEventListener('touchend', end, options);
    return () => removed.abort();
  }, []);
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {refreshing && (
        <View style={styles.spinner}>
          <Indicator />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, spinner: { padding: 12 } });
