import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './';

export function WebPage({ address, title, loading }: WebPageProps) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <iframe src={address} title={title} onLoad={() => setLoaded(true)} style={{ flex: 1, border: 0 }} />
      {!loaded && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
