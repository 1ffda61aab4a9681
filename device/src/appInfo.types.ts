export interface AppInfo {
  /** The name under which the root component is registered. */
  name: string;
  version: string;
  applicationId: string;
  /** "ios", "android" or "web". */
  platform: string;
}
