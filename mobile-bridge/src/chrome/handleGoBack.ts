import { exitWhenWritten } from '@wren/mobile-ui';
import { BackHandler, Platform } from 'react-native';
import { AppContextType } from '../contract';
import { mobileBridgeNative } from '../standAlone/nativeModules';

/** The part of a navigation object that going back needs. */
export interface BackNavigation {
  isFocused(): boolean;
  canGoBack(): boolean;
  goBack(): void;
}

/** Exits the package where it runs as a native screen, outside the host's navigation. */
export const exitBridgeForWren = () =>
  Platform.OS === 'android' ? BackHandler.exitApp() : mobileBridgeNative()?.goBack?.();

/**
 * Goes back one screen; from the package's first screen, to the host's screen beneath it. A second press, on the screen
 * that is closing, must not close the next one.
 */
export const handleGoBack = (appContext: AppContextType, navigation: BackNavigation) => {
  if (!navigation.isFocused()) return;
  if (appContext === AppContextType.wren && !navigation.canGoBack()) exitWhenWritten(exitBridgeForWren);
  else navigation.goBack();
};
