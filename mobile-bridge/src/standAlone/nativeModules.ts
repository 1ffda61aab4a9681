import { NativeModules } from 'react-native';
import type { AppActions } from '../contract';

interface MobileBridgeNative extends AppActions {
  /** The host closes the package's screen. */
  goBack(): void;
}

/** The native module of a host without React navigation; any method may be missing. */
export const mobileBridgeNative = (): Partial<MobileBridgeNative> | undefined =>
  NativeModules.MobileBridgeNative;
