export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** What a failed position read throws. */
export interface PositionError {
  code: number;
  message: string;
}

export const PERMISSION_DENIED = 1;
export const POSITION_UNAVAILABLE = 2;
export const POSITION_TIMEOUT = 3;

export interface Position {
  /** Asks for the position permission while the app is in use, and tells whether it was given. */
  requestPermission(): Promise<boolean>;
  /** Reads the present position; throws a `PositionError`. */
  current(options: { timeout: number }): Promise<Coordinates>;
}
