import type { AccessibilitySettings } from './accessibility.types';

const BROWSERS_OWN_TEXT_SIZE = 16;
const prefersNow = (feature: string) => matchMedia(`(prefers-${feature})`).matches;
const prefers = async (feature: string) => prefersNow(feature);

/** Browsers don't expose whether a screen reader or bold text is on. */
export const accessibility: AccessibilitySettings = {
  isScreenReaderOn: async () => false,
  isBoldTextOn: async () => false,
  isZoomedIn: async () => (window.visualViewport?.scale ?? 1) > 1,
  isHighContrastOn: () => prefers('contrast: more'),
  isReduceMotionOn: () => prefers('reduced-motion: reduce'),
  wantsLessMotion: prefersNow('reduced-motion: reduce'),
  fontScale: () =>
    Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / BROWSERS_OWN_TEXT_SIZE,
};
