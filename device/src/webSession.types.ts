export type WebSessionEnd = { type: 'success'; url: string } | { type: 'dismiss' };

/** The in-app browser: for the identity provider's pages, and for pages that are only read. */
export interface WebSession {
  isAvailable(): Promise<boolean>;
  /** Whether `open` works now: browsers allow a pop-up only shortly after a press. */
  canOpen(): boolean;
  /** Where the identity provider sends the person when it is done. */
  returnAddress: string;
  /**
   * Opens a page in a session that keeps no cookies and ends at an address that begins with `returnAddress`.
   * In a browser the window opens at the press: `pageAddress` may still be on its way.
   */
  open(pageAddress: string | Promise<string>): Promise<WebSessionEnd>;
  /** Goes on in the window that the last `open` used, where that window is still there. */
  reopen(pageAddress: string | Promise<string>): Promise<WebSessionEnd>;
  /** Opens a page to be read and closed. */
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
