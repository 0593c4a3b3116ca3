import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

type Props = Omit<WebViewProps, 'onError' | 'renderError'> & {
  onError?: () => void;
  renderError?: () => ReactElement;
};

const most = 3;
const soon = 60_000;

/**
 * Phones end a page's process when they need its memory, mostly behind another app, and leave the page white: it begins anew.
 * One that is too much for the phone ends soon each time, and fails after a few.
 */
export function RestartingWebView(props: Props) {
  const [start, setStart] = useState({ time: 0, quickEnds: 0 });
  const restart = () => {
    const time = Date.now();
    const quickEnds = time - start.time < soon ? start.quickEnds + 1 : 0;
    if (quickEnds === most) props.onError?.();
    setStart({ time, quickEnds });
  };
  if (start.quickEnds === most) return <View style={styles.place}>{props.renderError?.()}</View>;
  return <WebView key={start.time} {...props} onRenderProcessGone={restart} onContentProcessDidTerminate={restart} />;
}

const styles = StyleSheet.create({ place: { flex: 1 } });
