import { AppActionsContext } from '@wren/mobile-bridge';
import type { ReactNode } from 'react';
import { useAppActions } from '../hooks/bridge';

/** Takes what the feature package reports and asks for, on every screen that may show a part of it. */
export const PackageHost = ({ children }: { children: ReactNode }) => (
  <AppActionsContext value={useAppActions()}>{children}</AppActionsContext>
);
