import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress, openLink } from './openLink';
import type { PageViewProps } from './PageViewProps';

/** A page that can send texts, and reaches nothing else of the app. */
export function PageView({ ref, source, title, script, onLoad, onMessage, onError }: PageViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      handleMsg: (message) => view.current?.injectJavaScript(`window.handleMsg?.(${JSON.stringify(message)});true;`),
      goBack: () => view.current?.goBack(),
    }),
    [],
  );
  const isGiven = 'html' in source;
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={source}
      originWhitelist={['*']}
      domStorageEnabled={!isGiven}
      injectedJavaScript={script && `${script};true;`}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if ((!isGiven && isWebAddress(url)) || isTopFrame === false || url.startsWith('about:')) return true;
        openLink(url);
        return false;
      }}
      onOpenWindow={({ nativeEvent }) => openLink(nativeEvent.targetUrl)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadEnd={onLoad}
      onError={onError}
      onHttpError={onError}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
