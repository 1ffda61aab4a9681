export interface Subscription {
  remove(): void;
}

/** One of the vendor's modules: the native one, or the simulator in its place. */
export interface Transport {
  call(operation: string, args: unknown[]): Promise<unknown>;
  addListener<Payload>(channel: string, listener: (payload: Payload) => void): Subscription;
}

/** Finds a module of the native projects by the name that it is registered under. */
export type FindNativeModule = (name: string) => Transport | undefined;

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
  /** Raised once the call has settled. */
  events?: SimulatorEvent[];
  /** The address of a page to show above the app. */
  page?: string;
}

/** `cursor` counts the events raised so far: listening goes on from there. */
export interface SimulatorSession {
  token: string;
  cursor: number;
}

/** The simulator can't reach the phone's files, so it is sent their content in place of their address. */
export interface SimulatorFile {
  name: string;
  mimeType: string;
  base64Data: string;
}
