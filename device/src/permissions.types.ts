/** "denied" may still be asked; "blocked" was refused for good. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'restricted' | 'unavailable';

/** What Android must allow for a video visit. */
export type CallPermission = 'phone' | 'bluetooth';

export interface Permissions {
  notifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
  tracking(): Promise<TrackingStatus>;
  /** Android only; "unavailable" elsewhere. */
  requestCamera(): Promise<PermissionStatus>;
  /** Resolves with those that were refused: "phone" is asked from Android's API level 30, "bluetooth" from 31. */
  requestCallPermissions(): Promise<CallPermission[]>;
  /** The same without asking. */
  missingCallPermissions(): Promise<CallPermission[]>;
}
