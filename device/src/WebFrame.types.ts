import type { StyleProp, ViewStyle } from 'react-native';

export interface WebFrameHandle {
  /** Sends a text to the page, if it still shows the origin of `url`. */
  post(message: string): void;
  reload(): void;
  goBack(): void;
}

interface CommonProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A piece of HTML that runs no script and loads nothing from outside. */
export interface WebFrameHtmlProps extends CommonProps {
  html: string;
  url?: never;
}

/** A page of a service. Only its exact origin is heard, and given anything. */
export interface WebFramePageProps extends CommonProps {
  url: string;
  html?: never;
  /** Nothing the page stores outlives the frame. */
  incognito?: boolean;
  /** Session-storage items that the page finds when it starts. */
  sessionItems?: Record<string, string>;
  onMessage?: (data: string) => void;
  onLoad?: (address: string) => void;
  onError?: () => void;
}

export type WebFrameProps = WebFrameHtmlProps | WebFramePageProps;
