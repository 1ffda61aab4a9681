/** "denied" may still be asked; "blocked" was refused for good. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'restricted' | 'unavailable';

export interface Permissions {
  notifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
  tracking(): Promise<TrackingStatus>;
}
