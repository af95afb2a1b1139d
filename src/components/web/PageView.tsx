import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { AppGlobal } from '../../core/AppGlobal';
import { originOf } from '../../core/http/originOf';
import { forAttribute } from './framedPage';
import { isWebAddress, openLink } from './openLink';
import type { PageViewProps } from './PageViewProps';

/** Where a given text seems to come from: makers of videos ask. Nobody is there, so it shares nothing with anybody. */
const NOWHERE = 'https://com.ozvin.tolvy/';

/** Its pictures may lie at the service; places within it are still its own. */
const givenSource = (html: string) => ({
  html: `<base href="${forAttribute(AppGlobal.url)}">${html}`,
  baseUrl: NOWHERE,
});
const KEEP_PLACES = `for (const link of document.querySelectorAll('a[href^="#"]')) link.href = '${NOWHERE}' + link.getAttribute('href');`;

/** For a page that doesn't scroll by itself: sideways the screen wouldn't either. */
const SCROLL_WIDE_TABLES = `for (const table of document.querySelectorAll('table')) {
  if (table.offsetWidth <= document.body.clientWidth) continue;
  const box = document.createElement('div');
  box.style.overflowX = 'auto';
  table.replaceWith(box);
  box.append(table);
}`;

/**
 * A page that can send texts, and reaches nothing else of the app. A link may lead to somebody else's, which is neither
 * told nor heard anything.
 */
export function PageView({
  ref,
  source,
  title,
  isWhole = false,
  script = '',
  onLoad,
  onMessage,
  onError,
}: PageViewProps) {
  const view = useRef<WebView>(null);
  const isGiven = 'html' in source;
  const origin = useRef(isGiven ? null : originOf(source.uri));
  const hasLoaded = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      handleMsg: (message) => {
        // The page itself is asked where it is: by the time that this comes, it may be another one.
        const isOwn = isGiven || `location.origin === ${JSON.stringify(origin.current)}`;
        view.current?.injectJavaScript(`if (${isOwn}) window.handleMsg?.(${JSON.stringify(message)});true;`);
      },
      goBack: () => view.current?.goBack(),
    }),
    [isGiven],
  );
  const settle = (url: string) => {
    // The service may keep the page elsewhere. Until it is there, nobody could press a link.
    if (!hasLoaded.current && isWebAddress(url)) origin.current = originOf(url);
    hasLoaded.current = true;
    onLoad?.();
  };
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={isGiven ? givenSource(source.html) : source}
      originWhitelist={['*']}
      domStorageEnabled={!isGiven}
      // Nothing stays for whoever comes next. On Android it would clear the cookies of the session.
      incognito={Platform.OS === 'ios'}
      allowsFullscreenVideo
      // A view that scrolls by itself takes the finger from the screen, though it has nowhere to go.
      scrollEnabled={!isWhole}
      injectedJavaScript={`${script};${isGiven ? KEEP_PLACES : ''}${isWhole ? SCROLL_WIDE_TABLES : ''}true;`}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isInPage = isGiven ? url.replace(/#.*/, '') === NOWHERE : isWebAddress(url);
        if (isInPage || isTopFrame === false || url.startsWith('about:')) return true;
        openLink(url);
        return false;
      }}
      onOpenWindow={({ nativeEvent }) => openLink(nativeEvent.targetUrl)}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (isGiven || originOf(url) === origin.current) onMessage?.(data);
      }}
      onLoadEnd={({ nativeEvent }) => {
        // It also comes after an error.
        if (!('code' in nativeEvent)) settle(nativeEvent.url);
      }}
      onError={onError}
      onHttpError={onError}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
