export interface AppInfo {
  version: string;
  applicationId: string;
  /** "ios", "android" or "web". */
  platform: string;
  /** The operating system's version; browsers don't tell it. */
  platformVersion: string;
}
