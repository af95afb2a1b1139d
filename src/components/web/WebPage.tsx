import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Loading } from '../dialogs/Loading';
import type { WebPageProps } from './WebPageProps';

/** A page of the service inside the app. It can send texts, and reaches nothing else of the app. */
export function WebPage({ uri, title, script, onMessage, onError }: WebPageProps) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebView
        accessibilityLabel={title}
        source={{ uri }}
        injectedJavaScript={script && `${script};true;`}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        onLoadEnd={() => setLoading(false)}
        onError={onError}
        onHttpError={onError}
        style={styles.view}
      />
      <Loading show={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  view: { flex: 1, backgroundColor: 'transparent' },
});
