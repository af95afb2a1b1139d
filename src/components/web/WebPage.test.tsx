import { act, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage } from './WebPage';

const mockWebView = jest.fn((_props: WebViewProps) => null);
jest.mock('react-native-webview', () => ({
  get WebView() {
    return mockWebView;
  },
}));

const goesOn = (url: string) =>
  mockWebView.mock.lastCall?.[0].onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never);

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
  render(<WebPage uri="HTTPS://example.com/" title="Page" />);
  await act(async () => {});
  expect(goesOn('http://example.com/next')).toBe(true);
  expect(goesOn('javascript:alert(1)')).toBe(false);
  expect(goesOn('file:///etc/hosts')).toBe(false);
});

test('what a screen does to the look of given HTML counts in its height', () => {
  render(<WebPage html="<img>" title="Page" script="document.body.style.zoom = 2;" />);
  expect(mockWebView.mock.lastCall?.[0].injectedJavaScript).toMatch(/zoom = 2;[^]*setHeight/);
});
