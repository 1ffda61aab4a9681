import { AppActionsContext, AppContextType } from '@wren/mobile-bridge';
// Deep imports: the kit's index would load every component.
import ThemeProvider from '@wren/mobile-ui/src/theme';
import WuiToastProvider from '@wren/mobile-ui/src/WuiToastProvider';
import type { ReactNode } from 'react';
import { useAppActions } from '../hooks/bridge';

/**
 * Takes what the feature package reports and asks for, on every screen that may show a part of it. The package's
 * toasts show here too: its last screen may close with the message that it's done.
 */
export const PackageHost = ({ children }: { children: ReactNode }) => (
  <AppActionsContext value={useAppActions()}>
    <ThemeProvider theme={AppContextType.kestrel}>
      <WuiToastProvider>{children}</WuiToastProvider>
    </ThemeProvider>
  </AppActionsContext>
);
