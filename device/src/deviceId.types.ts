export interface DeviceId {
  /** Resolves to an id that tells this device from others and stays the same between starts. */
  get(): Promise<string>;
}
