/** How the owner has set the phone up to be read. */
export interface AccessibilitySettings {
  isScreenReaderOn(): Promise<boolean>;
  isBoldTextOn(): Promise<boolean>;
  isZoomedIn(): Promise<boolean>;
  isHighContrastOn(): Promise<boolean>;
  isReduceMotionOn(): Promise<boolean>;
  fontScale(): number;
}
