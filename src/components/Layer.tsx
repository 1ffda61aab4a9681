import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import type { PropsWithChildren } from 'react';
import { DialogProvider } from '../core/dialogs';
import { BehindDialogs, DialogRoot } from './dialog';
import { nativeDriver } from './nativeDriver';
import { ToastProvider } from './toast';

/** Screens with the dialogs, sheets and toasts that they raise, which stand above them. */
export const Layer = ({ children }: PropsWithChildren) => (
  <DialogProvider>
    <ActionSheetProvider useNativeDriver={nativeDriver}>
      <ToastProvider>
        <BehindDialogs>{children}</BehindDialogs>
        <DialogRoot />
      </ToastProvider>
    </ActionSheetProvider>
  </DialogProvider>
);
