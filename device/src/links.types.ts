/** Outgoing URLs for other apps (phone, mail, maps, stores), and incoming deep links. */
export interface Links {
  canOpen(address: string): Promise<boolean>;
  open(address: string): Promise<void>;
  openSettings(): Promise<void>;
  /** The URL that launched the app. */
  initial(): Promise<string | null>;
  /** Calls back for each later link; returns the unsubscribe function. */
  subscribe(onAddress: (address: string) => void): () => void;
}
