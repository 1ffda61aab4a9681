export type BiometricKind = 'face' | 'fingerprint' | 'iris';

export interface Biometrics {
  /** The kinds that this device can recognise its owner by; empty where there is no hardware. */
  kinds(): Promise<BiometricKind[]>;
  /** Whether the owner has set up at least one of them. */
  isEnrolled(): Promise<boolean>;
  /** Asks the owner to agree that this app recognises them from now on; `confirm` is refused until they have. */
  enrol(person: string, reason: string): Promise<boolean>;
  /** True only when the owner was recognised just now. */
  confirm(reason: string): Promise<boolean>;
}
