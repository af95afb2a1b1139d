/*
 * Renders `WebPage` with a mock in the place of the native web view. The props of the mock's last
 * call stand for that view: tests call its handlers by hand, and run the scripts it was given in
 * bare Node contexts that hold just the globals a script needs.
 */
import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { AppGlobal } from '../../core/AppGlobal';
import type { PageHandle } from './PageViewProps';
import { WebPage } from './WebPage';

const mockWebView = jest.fn((_props: WebViewProps) => null);
// Jest lifts this call above the imports, so the factory can run before `mockWebView` has its
// value. The getter puts off reading it until a render.
jest.mock('react-native-webview', () => ({
  get WebView() {
    return mockWebView;
  },
}));

/**
 * `isTopFrame` has to be true, as `PageView` lets frames within a page load whatever they like.
 */
const goesOn = (url: string) =>
  mockWebView.mock.lastCall?.[0].onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never);

// None of these passes `isWebAddress`, so no `PageView` is rendered and the patience is 0 ms: the
// failure comes with the next timer, which `findByText` waits for.
test.each(['javascript:alert(1)', ' javascript:alert(1)', 'data:text/html,1', 'file:///etc/hosts', 'intent://x', ''])(
  'an address that leads to no page is never loaded: "%s"',
  async (uri) => {
    const onError = jest.fn();
    render(<WebPage uri={uri} title="Page" onError={onError} />);
    expect(await screen.findByText('取得資料失敗')).toBeVisible();
    expect(onError).toHaveBeenCalledTimes(1);
    expect(mockWebView).not.toHaveBeenCalled();
  },
);

test('a page of the web is loaded, and leads to others of its kind only', async () => {
  // The scheme in capitals has to count as a web address too.
  render(<WebPage uri="HTTPS://example.com/" title="Page" />);
  await act(async () => {});
  expect(goesOn('http://example.com/next')).toBe(true);
  expect(goesOn('javascript:alert(1)')).toBe(false);
  expect(goesOn('file:///etc/hosts')).toBe(false);
});

test('a page that comes empty counts as one that never came', async () => {
  const onError = jest.fn();
  render(<WebPage uri="https://example.com/" title="Page" onError={onError} />);
  const { injectedJavaScript, onMessage } = mockWebView.mock.lastCall?.[0] ?? {};
  // The url has to share the page's origin, or `PageView` would drop the message before `WebPage`
  // sees it.
  const post = (data: string) => onMessage?.({ nativeEvent: { url: 'https://example.com/', data } } as never);
  const openPage = (textContent: string) =>
    act(() => {
      runInNewContext(injectedJavaScript ?? '', {
        document: { readyState: 'complete', body: { childElementCount: 0, textContent } },
        // Runs the look at once instead of after its second. With no child elements, the text
        // alone decides: " " trims to nothing and is told as empty.
        setTimeout: (look: () => void) => look(),
        ReactNativeWebView: { postMessage: post },
      });
    });
  openPage('過敏');
  expect(onError).not.toHaveBeenCalled();
  openPage(' ');
  expect(onError).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('再試一次')).toBeVisible();
});

test('a page that keeps silent in the place of one that speaks with the app counts as one that never came', async () => {
  jest.useFakeTimers();
  const onLoad = jest.fn();
  const onError = jest.fn();
  render(<WebPage uri="https://example.com/" title="Page" isSpeaking onLoad={onLoad} onError={onError} />);
  const openPage = (page: object) => {
    // Read anew for each page, because the retry mounts another view with handlers of its own.
    const { injectedJavaScript, onLoadEnd, onMessage } = mockWebView.mock.lastCall?.[0] ?? {};
    const post = (data: string) => onMessage?.({ nativeEvent: { url: 'https://example.com/', data } } as never);
    act(() => {
      // One child element keeps the script for empty pages quiet, so only `handleMsg` makes the
      // difference.
      const body = { childElementCount: 1 };
      runInNewContext(injectedJavaScript ?? '', {
        document: { readyState: 'complete', body },
        window: page,
        setTimeout,
        ReactNativeWebView: { postMessage: post },
      });
      // The end of the load turns "loading" into "silent", which starts the 5000 ms of patience.
      onLoadEnd?.({ nativeEvent: { url: 'https://example.com/' } } as never);
    });
    // Two steps, because React renders when `act` ends. The ready message comes at 300 ms, and the
    // first step's render then clears the timer of 5000 ms; in a single step of 10000 that timer
    // would still fire.
    for (const time of [1000, 9000]) act(() => jest.advanceTimersByTime(time));
  };
  openPage({});
  // A load that ended is not passed on as `onLoad` until the page has shown that it takes
  // messages.
  expect([onLoad.mock.calls.length, onError.mock.calls.length]).toEqual([0, 1]);
  fireEvent.press(screen.getByText('再試一次'));
  openPage({ handleMsg: jest.fn() });
  expect([onLoad.mock.calls.length, onError.mock.calls.length]).toEqual([1, 1]);
  expect(screen.queryByText('再試一次')).toBeNull();
  jest.useRealTimers();
});

test('what a screen does to the look of given HTML counts in its height', () => {
  render(<WebPage html="<img>" title="Page" script="document.body.style.zoom = 2;" />);
  // The order matters: the screen's script has to stand before the measuring one. `[^]*` also
  // spans line breaks.
  expect(mockWebView.mock.lastCall?.[0].injectedJavaScript).toMatch(/zoom = 2;[^]*setHeight/);
});

test('a given text finds its pictures at the service, but has no part in it, and its links open outside', () => {
  render(<WebPage html={'<img src="client/article/file/1/a.png">'} title="Page" />);
  const { html, baseUrl = '' } = mockWebView.mock.lastCall?.[0].source as { html: string; baseUrl?: string };
  expect(html).toContain(`<base href="${AppGlobal.url}">`);
  expect(new URL(baseUrl).origin).not.toBe(new URL(AppGlobal.url).origin);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // A place within the text stays in the view; even an address of the service itself is refused
  // and handed to `Linking`.
  expect([baseUrl, `${baseUrl}#part`, `${AppGlobal.url}client/file`].map(goesOn)).toEqual([true, true, false]);
  expect(openURL).toHaveBeenCalledWith(`${AppGlobal.url}client/file`);
});

test('behind a link to another site nothing of the app is told or heard, wherever the service keeps the page', async () => {
  const injectJavaScript = jest.fn<void, [string]>();
  // `PageView` sends messages through the ref of its web view, so this mock needs a handle that
  // records the injected script.
  mockWebView.mockImplementation(({ ref }: WebViewProps & { ref?: Ref<unknown> }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return null;
  });
  const page = createRef<PageHandle>();
  const onMessage = jest.fn();
  render(<WebPage ref={page} uri="https://example.com/form" title="Page" onMessage={onMessage} />);

  // Gives a pair, told and heard: whether the page at `url` got the app's message, and whether the
  // app got the page's.
  const exchange = (url: string) => {
    const handleMsg = jest.fn();
    page.current?.handleMsg({ name: '林家慧' });
    // The injected script itself compares `location.origin`, so it has to run with the location of
    // the page in question.
    runInNewContext(injectJavaScript.mock.lastCall?.[0] ?? '', { window: { handleMsg }, location: new URL(url) });
    onMessage.mockClear();
    mockWebView.mock.lastCall?.[0].onMessage?.({ nativeEvent: { url, data: '{}' } } as never);
    return [handleMsg.mock.calls.length, onMessage.mock.calls.length];
  };
  const load = (url: string) =>
    act(() => mockWebView.mock.lastCall?.[0].onLoadEnd?.({ nativeEvent: { url } } as never));
  expect(exchange('https://example.com/next?page=2')).toEqual([1, 1]);
  // The first merely begins like the real host, the second has it as a user name before the host
  // `evil.test`, and the third differs in its scheme.
  for (const other of ['https://example.com.evil.test/', 'https://example.com@evil.test/', 'http://example.com/']) {
    expect(exchange(other)).toEqual([0, 0]);
  }

  // The first load settles the origin, here at another host than the one asked for. Later loads
  // leave it alone, so the next page stays a stranger.
  load('https://pages.example.com/form');
  expect(exchange('https://pages.example.com/form')).toEqual([1, 1]);
  load('https://evil.test/');
  expect(exchange('https://evil.test/')).toEqual([0, 0]);
});
