import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { type ComponentType, Fragment, type PropsWithChildren } from 'react';
import { DialogProvider } from '../core/dialogs';
import { BehindDialogs, DialogRoot } from './dialog';
import { nativeDriver } from './nativeDriver';
import { ToastProvider } from './toast';

interface LayerProps extends PropsWithChildren {
  /** Providers that raise dialogs and toasts themselves, and whose values both screens and dialogs read. */
  Providers?: ComponentType<PropsWithChildren>;
}

/** Screens with the dialogs, sheets and toasts that they raise, which stand above them. */
export const Layer = ({ Providers = Fragment, children }: LayerProps) => (
  <DialogProvider>
    <ActionSheetProvider useNativeDriver={nativeDriver}>
      <ToastProvider>
        <Providers>
          <BehindDialogs>{children}</BehindDialogs>
          <DialogRoot />
        </Providers>
      </ToastProvider>
    </ActionSheetProvider>
  </DialogProvider>
);
