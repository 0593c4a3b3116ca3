import { StyleSheet, View } from 'react-native';
import { noConnection } from '@/core/answer';
import { WebPage, type WebPageProps } from '@/platform/webview';
import { Loader } from '@/ui/loaders/Loader';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';

/** Somebody else's page inside the app, and what stands there until it is loaded, or when it can't be. */
export const OutsidePage = (page: Pick<WebPageProps, 'address' | 'title' | 'onAddress'>) => (
  <WebPage
    {...page}
    loading={<Loader loaderData size="large" color={Colors.HalboAzul} style={styles.cover} />}
    failed={
      <View style={styles.cover}>
        <HalboText text={noConnection} textType={HalboTextType.BOOK} textStyle={styles.text} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 16, backgroundColor: Colors.HalboBlanco },
  text: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
