export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** The error from a failed position request. */
export interface PositionError {
  code: number;
  message: string;
}

export const PERMISSION_DENIED = 1;
export const POSITION_UNAVAILABLE = 2;
export const POSITION_TIMEOUT = 3;

export interface Position {
  /** Requests the foreground location permission; resolves with whether it was granted. */
  requestPermission(): Promise<boolean>;
  /** Gets the current position; rejects with a `PositionError`. */
  current(options: { timeout: number }): Promise<Coordinates>;
}
