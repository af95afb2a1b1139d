export interface WebPageProps {
  uri: string;
  /** What a screen reader calls the page. */
  title: string;
  /** Runs in the page once it has loaded. */
  script?: string;
  /** Takes what the page sends with `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onError?: () => void;
}
