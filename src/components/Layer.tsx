import { type ComponentType, Fragment, type PropsWithChildren } from 'react';
import { DialogProvider } from '#/core/dialogs';
import { ActionSheetProvider } from './ActionSheetProvider';
import { BehindDialogs, DialogRoot } from './dialog';
import { ToastProvider } from './toast';

interface LayerProps extends PropsWithChildren {
  /** Providers that open dialogs and toasts themselves, and whose context both screens and dialogs read. */
  Providers?: ComponentType<PropsWithChildren>;
}

/** Renders screens with their dialogs, sheets and toasts on top. */
export const Layer = ({ Providers = Fragment, children }: LayerProps) => (
  <DialogProvider>
    <ActionSheetProvider>
      <ToastProvider>
        <Providers>
          <BehindDialogs>{children}</BehindDialogs>
          <DialogRoot />
        </Providers>
      </ToastProvider>
    </ActionSheetProvider>
  </DialogProvider>
);
