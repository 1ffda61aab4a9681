export interface DeviceId {
  /** Resolves with a device id that is stable across launches. */
  get(): Promise<string>;
}
