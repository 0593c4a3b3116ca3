import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '../links';
import { RestartingWebView } from './RestartingWebView';

export type WebPageProps = {
  address: string;
  /** What a screen reader calls the page. */
  title: string;
  /** Stands there until the page is loaded. */
  loading?: ReactNode;
  /** Stands there when the page can't be had. A browser shows a notice of its own instead. */
  failed?: ReactNode;
  /** Gets the address of each page that has loaded. In a browser only of pages that post it: `{ address }`. */
  onAddress?: (address: string) => void;
};

/** Numbers, mail and other programs' addresses are the phone's to open. */
const staysInPage = ({ url }: { url: string }) => {
  const stays = /^(https?|about|data|blob):/i.test(url);
  if (!stays) links.open(url).catch(() => {});
  return stays;
};

const over = (content: ReactNode) => <View style={StyleSheet.absoluteFill}>{content}</View>;

/** A page of the web inside the app, as large as its place. */
export const WebPage = ({ address, title, loading, failed, onAddress }: WebPageProps) => (
  <RestartingWebView
    source={{ uri: address }}
    accessibilityLabel={title}
    // The web view would ask first who can open an origin that isn't listed, and Android doesn't tell.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={staysInPage}
    // A bank's pop-up opens here too, and not in the phone's browser.
    setSupportMultipleWindows={false}
    onNavigationStateChange={(page) => page.loading || onAddress?.(page.url)}
    startInLoadingState
    renderLoading={() => over(loading)}
    renderError={() => over(failed)}
  />
);
