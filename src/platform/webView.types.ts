import type {ComponentType, ReactElement, Ref} from 'react';

/** A first load. Its headers and its body are for the origin of the address alone. */
export type WebSource = {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  /** The fields of a form, encoded. */
  body?: string;
};

export type WebViewControls = {
  /** To the page before, or out of the first one. */
  goBack: () => void;
  reload: () => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewControls>;
  /** Another record is another load, even when it holds the same values. */
  source: WebSource;
  /** Decides on each address before it loads, the first one included. */
  mayLoad: (url: string) => boolean;
  /** Hears once of each address that the view comes to, and of those that it may load but cannot show. */
  onAddress: (url: string) => void;
  /** Hears when there is no page to go back to. */
  onFirstPageLeft?: () => void;
  /** Hears when a page after the first one begins to load, and when it is there or does not come. */
  onLoading?: (isLoading: boolean) => void;
  /** What a page hands to `ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** Runs in each page before anything of its own. */
  scriptBefore?: string;
  /** Runs in each page once it has loaded. */
  scriptAfter?: string;
  /** Keeps nothing of the pages beyond the view. */
  isPrivate?: boolean;
  /** Covers the view until its first page has come. */
  loader: ReactElement;
  /** Stands in the place of a page that did not come. What was sent with a form is not sent again. */
  renderLost: (retry: () => void) => ReactElement;
};

/** Shows web pages inside the app and fills its place. */
export type WebView = ComponentType<WebViewProps>;
