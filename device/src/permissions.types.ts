/** "denied" can be requested again; "blocked" can't. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'restricted' | 'unavailable';

/** The Android permissions for a video visit. */
export type CallPermission = 'phone' | 'bluetooth';

export interface Permissions {
  notifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
  tracking(): Promise<TrackingStatus>;
  /** Android only; "unavailable" elsewhere. */
  requestCamera(): Promise<PermissionStatus>;
  /** Resolves with the denied ones. "phone" is requested from Android API level 30, "bluetooth" from 31. */
  requestCallPermissions(): Promise<CallPermission[]>;
  /** The same check without prompting. */
  missingCallPermissions(): Promise<CallPermission[]>;
}
