/** How the owner has set the phone up to be read. */
export interface AccessibilitySettings {
  isScreenReaderOn(): Promise<boolean>;
  isBoldTextOn(): Promise<boolean>;
  isZoomedIn(): Promise<boolean>;
  isHighContrastOn(): Promise<boolean>;
  isReduceMotionOn(): Promise<boolean>;
  /** The same where it is known without asking, as in a browser. */
  wantsLessMotion?: boolean;
  fontScale(): number;
}
