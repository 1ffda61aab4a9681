export interface Credentials {
  username: string;
  password: string;
}

/** Stores the one user name and password used to sign in after a successful biometric prompt. */
export interface CredentialStore {
  get(): Promise<Credentials | null>;
  set(credentials: Credentials): Promise<void>;
  remove(): Promise<void>;
}
