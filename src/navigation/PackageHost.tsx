import { AppActionsContext, AppContextType } from '@wren/mobile-bridge';
// Deep imports: the kit's index would load every component.
import ThemeProvider from '@wren/mobile-ui/src/theme';
import WuiToastProvider from '@wren/mobile-ui/src/WuiToastProvider';
import type { ReactNode } from 'react';
import { useAppActions } from '#/hooks/bridge';

/**
 * Provides the package's host callbacks to every screen that may embed it. Its toasts render here too, so
 * that a success toast outlives the package's last screen.
 */
export const PackageHost = ({ children }: { children: ReactNode }) => (
  <AppActionsContext value={useAppActions()}>
    <ThemeProvider theme={AppContextType.kestrel}>
      <WuiToastProvider>{children}</WuiToastProvider>
    </ThemeProvider>
  </AppActionsContext>
);
