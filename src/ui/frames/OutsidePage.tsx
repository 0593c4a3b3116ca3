import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { noConnection } from '@/core/answer';
import { WebPage, type WebPageProps } from '@/platform/webview';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { Colors } from '@/ui/theme/colors';

/** Somebody else's page inside the app, and what stands there until it is loaded, or when it can't be. */
export function OutsidePage(page: Pick<WebPageProps, 'address' | 'title' | 'onAddress'>) {
  const [attempt, setAttempt] = useState(0);
  return (
    <WebPage
      {...page}
      key={attempt}
      loading={
        <View style={styles.cover}>
          <LoadingState loading />
        </View>
      }
      failed={
        <View style={styles.cover}>
          <LoadingState error={noConnection} retry={() => setAttempt(attempt + 1)} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'center', backgroundColor: Colors.HalboBlanco },
});
