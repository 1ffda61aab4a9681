export interface Credentials {
  username: string;
  password: string;
}

/** The one user name and password that a passed biometric prompt signs in with. */
export interface CredentialStore {
  get(): Promise<Credentials | null>;
  set(credentials: Credentials): Promise<void>;
  remove(): Promise<void>;
}
