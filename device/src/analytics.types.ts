export type Segments = Record<string, string | number | boolean | null>;

/** Screen views and interaction events. */
export interface InteractionAnalytics {
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
}

/** Product events, user details and remote flags, all from one service. */
export interface ProductAnalytics {
  isInitialized(): Promise<boolean>;
  initialize(server: string, applicationKey: string): Promise<void>;
  start(): Promise<void>;
  recordEvent(name: string, segments: Segments): void;
  startEvent(name: string): void;
  cancelEvent(name: string): void;
  endEvent(name: string): void;
  setUserProperty(name: string, value: string | number): Promise<void>;
  setUserDetails(details: Record<string, string>): Promise<void>;
  /** Fetches one flag; resolves on success and on failure. */
  fetchSwitch(key: string): Promise<void>;
  switchValue(key: string): Promise<unknown>;
}

export interface CrashLog {
  enable(): Promise<void>;
  log(line: string): void;
  /** The report is named by the error's `code`, if it has one. */
  recordError(error: unknown): void;
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
}

export interface PerformanceTraces {
  start(name: string): void;
  stop(name: string): void;
}
