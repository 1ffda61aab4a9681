/** Addresses that other apps open (telephone, mail, maps, stores), and those that open this one. */
export interface Links {
  canOpen(address: string): Promise<boolean>;
  open(address: string): Promise<void>;
  openSettings(): Promise<void>;
  /** The address that launched the app. */
  initial(): Promise<string | null>;
  /** Calls back for each later link; returns the unsubscribe function. */
  subscribe(onAddress: (address: string) => void): () => void;
}
