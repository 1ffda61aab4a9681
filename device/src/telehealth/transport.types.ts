export interface Subscription {
  remove(): void;
}

/** One of the vendor's modules: native, or simulated. */
export interface Transport {
  call(operation: string, args: unknown[]): Promise<unknown>;
  addListener<Payload>(channel: string, listener: (payload: Payload) => void): Subscription;
}

/** Looks up a native module by its registered name. */
export type FindNativeModule = (name: string) => Transport | undefined;

/** The native module itself. */
export type FindRawModule = (name: string) => object | undefined;

/** An event of the simulator. */
export interface SimulatorEvent {
  channel: string;
  payload: unknown;
  /** The visit is over: its page closes first. */
  closesPage?: boolean;
}

/** The simulator's response to an operation. */
export interface SimulatorResponse {
  result?: unknown;
  error?: { code: string; message: string };
  /** Emitted after the call has settled. */
  events?: SimulatorEvent[];
  /** The URL of a page to show on top of the app; an empty one closes it. */
  page?: string;
}

/** `cursor` is the number of events emitted so far; polling continues from there. */
export interface SimulatorSession {
  token: string;
  cursor: number;
}

/** The simulator can't read the phone's files, so it gets their content instead of their URI. */
export interface SimulatorFile {
  name: string;
  mimeType: string;
  base64Data: string;
}
