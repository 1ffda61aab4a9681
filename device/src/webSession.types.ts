export type WebSessionEnd = { type: 'success'; url: string } | { type: 'dismiss' };

/** The in-app browser, for the identity provider's pages and for read-only pages. */
export interface WebSession {
  isAvailable(): Promise<boolean>;
  /** Whether `open` works now: browsers allow a pop-up only shortly after a press. */
  canOpen(): boolean;
  /** The identity provider's redirect URI. */
  redirectUri: string;
  /**
   * Opens a page in a cookie-less session that ends at a URL starting with `redirectUri`. A browser must
   * open the window during the press, so `pageAddress` may be a promise.
   */
  open(pageAddress: string | Promise<string>): Promise<WebSessionEnd>;
  /** Continues in the window of the last `open`, if it is still open. */
  reopen(pageAddress: string | Promise<string>): Promise<WebSessionEnd>;
  /** Opens a read-only page. */
  show(pageAddress: string, options?: { showTitle?: boolean }): Promise<void>;
  /**
   * Opens a page that shares no cookies with the phone's browser, such as a portal or a payment page, until the patient
   * closes it. In a browser it is a new tab, so call this in the press handler, before any `await`.
   * Rejects when the page can't be opened.
   */
  showPrivately(pageAddress: string): Promise<void>;
  /** Called in the redirect page: passes its URL to the app and returns whether it did. */
  finishHere(): boolean;
}

/** The browser blocked the pop-up. */
export class WindowBlockedError extends Error {
  name = 'WindowBlockedError';
}
