export type BiometricKind = 'face' | 'fingerprint' | 'iris';

export interface Biometrics {
  /** The kinds of biometrics that the device supports; empty without the hardware. */
  kinds(): Promise<BiometricKind[]>;
  /** Whether the owner has set up at least one of them. */
  isEnrolled(): Promise<boolean>;
  /** Asks for consent to use biometrics in this app; `confirm` fails until it is given. */
  enrol(person: string, reason: string): Promise<boolean>;
  /** True only when the owner was recognised just now. */
  confirm(reason: string): Promise<boolean>;
}
