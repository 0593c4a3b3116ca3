import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './';

export function WebPage({ address, title, loading, onAddress }: WebPageProps) {
  const [loaded, setLoaded] = useState(false);
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data?.address === 'string') onAddress?.(data.address);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, [onAddress]);

  return (
    <View style={styles.page}>
      <iframe ref={frame} src={address} title={title} onLoad={() => setLoaded(true)} style={{ flex: 1, border: 0 }} />
      {!loaded && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
