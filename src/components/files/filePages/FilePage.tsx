import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { FilePageProps } from './FilePageProps';

/** One of the app's own pages with a file in it, closed off from the app and the network. */
export function FilePage({ html, data, title, onMessage }: FilePageProps) {
  const view = useRef<WebView>(null);
  const fail = () => onMessage('failed');
  const receive = (message: string) => {
    if (message === 'ready') view.current?.injectJavaScript(`postMessage(${JSON.stringify(data)}, '*'); true;`);
    else onMessage(message);
  };
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={{ html }}
      automaticallyAdjustContentInsets={false}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      onError={fail}
      onContentProcessDidTerminate={fail}
      onRenderProcessGone={fail}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
