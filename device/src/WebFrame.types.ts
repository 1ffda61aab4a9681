import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebFrameHandle {
  /** Posts a string or JSON value to the page's window, if the page still has the origin of `url`. */
  post(message: unknown): void;
  /**
   * Runs a script in the page, if the page still has the origin of `url`. A browser allows it only in pages that the
   * app's own server sends.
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

/** A piece of HTML that runs no script and loads nothing from outside. Of its links, https, mailto and tel open. */
export interface WebFrameHtmlProps extends CommonProps {
  html: string;
  url?: never;
}

/** A web page. Messages are exchanged only with its exact origin. */
export interface WebFramePageProps extends CommonProps {
  /** https, or http on localhost; any other address is not loaded. */
  url: string;
  html?: never;
  ref?: Ref<WebFrameHandle>;
  /** Nothing the page stores outlives the frame. */
  incognito?: boolean;
  /** Session-storage items that the page finds when it starts. */
  sessionItems?: Record<string, string>;
  /**
   * A text from the page: on a phone it calls `ReactNativeWebView.postMessage`, in a browser it posts to its parent
   * window.
   */
  onMessage?: (data: string) => void;
  /**
   * Each time a page has ended loading; `isOwn` where it loaded well and has the origin of `url`. Of another service's
   * pages a browser doesn't tell which one it shows: there it is always true.
   */
  onLoad?: (isOwn: boolean) => void;
  onError?: () => void;
}

export type WebFrameProps = WebFrameHtmlProps | WebFramePageProps;
