import { NativeModules } from 'react-native';
import type { AppActions } from '../contract';

interface MobileBridgeNative extends AppActions {
  /** The host closes the package's screen. */
  goBack(): void;
}

/** What a host without a navigation of its own lends the package; it may lack any part of it. */
export const mobileBridgeNative = (): Partial<MobileBridgeNative> | undefined =>
  NativeModules.MobileBridgeNative;
