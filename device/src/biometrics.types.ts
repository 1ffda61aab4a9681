export type BiometricKind = 'face' | 'fingerprint' | 'iris';

export interface Biometrics {
  /** The kinds of biometrics that the device supports; empty without the hardware. */
  kinds(): Promise<BiometricKind[]>;
  /** Whether the owner has set up at least one of them. */
  isEnrolled(): Promise<boolean>;
  /** Asks for consent to use biometrics in this app; `confirm` fails until it is given. */
  enrol(person: string, reason: string): Promise<boolean>;
  /** Resolves with true only if the owner was just authenticated. */
  confirm(reason: string): Promise<boolean>;
}
