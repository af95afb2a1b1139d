import type { Ref } from 'react';

export interface PageHandle {
  /** Calls the function of this name that the page defines. The message has to survive JSON. */
  handleMsg: (message: object) => void;
  /** Shows the page from which the one on show was opened, if there is one. */
  goBack: () => void;
}

/** A page at an address, or the text of one. Links of the first stay in the view, those of the second open outside. */
export type PageSource = { uri: string; headers?: Record<string, string> } | { html: string };

export interface PageViewProps {
  ref?: Ref<PageHandle>;
  source: PageSource;
  /** What a screen reader calls the page. */
  title: string;
  /** The view is as high as the page, and scrolls with the screen around it. */
  isWhole?: boolean;
  /** Runs in each page once its text is there. */
  script?: string;
  onLoad?: () => void;
  /** Takes what the page sends with `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onError?: () => void;
  /** People have gone back within the page with the browser's own button. */
  onBack?: () => void;
}
