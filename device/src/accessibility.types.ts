/** The phone's accessibility settings. */
export interface AccessibilitySettings {
  isScreenReaderOn(): Promise<boolean>;
  isBoldTextOn(): Promise<boolean>;
  isZoomedIn(): Promise<boolean>;
  isHighContrastOn(): Promise<boolean>;
  isReduceMotionOn(): Promise<boolean>;
  /** The synchronous value, where the platform has one (browsers). */
  wantsLessMotion?: boolean;
  fontScale(): number;
}
