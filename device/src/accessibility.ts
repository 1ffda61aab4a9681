import { AccessibilityInfo, PixelRatio, Platform } from 'react-native';
import type { AccessibilitySettings } from './accessibility.types';
import { phone } from './phone';

export const accessibility: AccessibilitySettings = {
  isScreenReaderOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  isBoldTextOn: () => AccessibilityInfo.isBoldTextEnabled(),
  isZoomedIn: async () => phone?.isDisplayZoomed?.() ?? false,
  isHighContrastOn: () =>
    Platform.OS === 'ios'
      ? AccessibilityInfo.isDarkerSystemColorsEnabled()
      : AccessibilityInfo.isHighTextContrastEnabled(),
  isReduceMotionOn: () => AccessibilityInfo.isReduceMotionEnabled(),
  fontScale: () => PixelRatio.getFontScale(),
};
