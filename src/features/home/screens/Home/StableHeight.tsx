import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { RequiredAsyncData, storeDataAsync } from '@/platform/storage/asyncData';
import type { QueryState } from '@/session/QueryStatus';
import { gap } from '@/ui/theme/styles';

const key = 'homeTreatmentsHeight';
/** That of treatments with two services each. */
const usualHeight = 286;

type Props = { treatments: QueryState & { data?: unknown }; children: ReactNode };

/** Until the treatments are there, their section is as high as last time, so that nothing below moves under a finger. */
export function StableHeight({ treatments: { data, loading }, children }: Props) {
  const [lastHeight, setLastHeight] = useState(usualHeight);
  useEffect(() => {
    RequiredAsyncData(key).then((height) => setLastHeight(Number(height) || usualHeight));
  }, []);
  const keep = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (data && height) storeDataAsync(key, String(height));
    // A failure may be higher. What is below must not slide under a second tap on "Reintentar".
    if (!data && height > lastHeight) setLastHeight(height);
  };
  return (
    <View
      onLayout={keep}
      style={[styles.section, loading && { height: lastHeight }, !data && { minHeight: lastHeight }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap } });
