import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Reads a text out when it appears or changes. Only phones need it: in a browser `role="alert"` does the same. */
export const useAnnouncement = (text?: string) => {
  useEffect(() => {
    if (Platform.OS !== 'web' && text)
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
