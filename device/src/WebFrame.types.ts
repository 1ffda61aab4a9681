import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebFont } from './sanitizeHtml';

export interface WebFrameHandle {
  /** Posts a string or JSON value to the page's window, if the page still has the origin of `url`. */
  post(message: unknown): void;
  /**
   * Runs a script in the page, if the page still has the origin of `url`. A browser allows it only in pages
   * served from the app's own origin.
   */
  run(script: string): void;
  reload(): void;
  /** Does nothing on the first page. */
  goBack(): void;
}

interface CommonProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** Static HTML that runs no script and loads nothing but its `font`. Only https, mailto and tel links open. */
export interface WebFrameHtmlProps extends CommonProps {
  html: string;
  font?: WebFont;
  url?: never;
}

/** A web page. Messages are exchanged only with its exact origin. */
export interface WebFramePageProps extends CommonProps {
  /** https, or http on localhost; any other URL is not loaded. */
  url: string;
  html?: never;
  ref?: Ref<WebFrameHandle>;
  /** Deletes what the page stores when the frame closes; on Android, at sign-out. */
  incognito?: boolean;
  /** Session-storage items that are set before the page's scripts run. */
  sessionItems?: Record<string, string>;
  /**
   * A message from the page: sent with `ReactNativeWebView.postMessage` on a phone, and posted to the parent
   * window in a browser.
   */
  onMessage?: (data: string) => void;
  /**
   * Called after each page load; `isOwn` if it succeeded and has the origin of `url`. A browser can't see
   * which page a cross-origin frame shows, so there it is always true.
   */
  onLoad?: (isOwn: boolean) => void;
  onError?: () => void;
}

export type WebFrameProps = WebFrameHtmlProps | WebFramePageProps;
