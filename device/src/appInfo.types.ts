export interface AppInfo {
  version: string;
  applicationId: string;
  /** "ios", "android" or "web". */
  platform: string;
}
