export interface AppInfo {
  version: string;
  /** The store build's number; "0" where there is no such build, as in a browser. */
  buildNumber: string;
  applicationId: string;
  /** "ios", "android" or "web". */
  platform: string;
  /** The operating system's version; browsers don't expose it. */
  platformVersion: string;
}
