import { useState } from 'react';
import { NativeModules } from 'react-native';

/** Plays the native side of a host, and tells what the package handed over, the newest first. */
export const useNativeSide = () => {
  const [received, setReceived] = useState<string[]>([]);
  const [native] = useState(() => {
    const note =
      (name: string) =>
      (...values: string[]) =>
        // Like a native call it arrives later: the package may make it while rendering.
        queueMicrotask(() => setReceived(lines => [[name, ...values].join(' '), ...lines]));
    return {
      nonFatalReporting: note('nonFatalReporting'),
      startManualTracking: note('startManualTracking'),
      stopManualTracking: note('stopManualTracking'),
      startEvent: note('startEvent'),
      cancelEvent: note('cancelEvent'),
      endEvent: note('endEvent'),
      recordEvent: note('recordEvent'),
      navigate: note('navigate'),
      goBack: note('goBack'),
      isLegacyHeaderColorsEnabled: async () => false,
      isRequestProviderNoteEnabled: async () => true,
    };
  });
  NativeModules.MobileBridgeNative = native;
  return received;
};
