import { useState } from 'react';
import { NativeModules } from 'react-native';

/** Simulates a host's native side and lists the calls it received, newest first. */
export const useNativeSide = () => {
  const [received, setReceived] = useState<string[]>([]);
  const [native] = useState(() => {
    const note =
      (name: string) =>
      (...values: string[]) =>
        // Deferred like a native call, because the package may call it during render.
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
