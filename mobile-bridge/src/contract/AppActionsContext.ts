import { createContext, useContext } from 'react';

/** The host's callbacks: how the package reports to its host and asks it to navigate. */
export interface AppActions {
  nonFatalReporting(message: string): void;
  startManualTracking(name: string): void;
  stopManualTracking(name: string): void;
  startEvent(name: string): void;
  cancelEvent(name: string): void;
  endEvent(name: string): void;
  /** `segmentation` is a JSON object with string values. */
  recordEvent(name: string, segmentation: string): void;
  /** `request` is a `NavigationMap` as JSON. The host ignores destinations that it doesn't have. */
  navigate(request: string): void;
  isLegacyHeaderColorsEnabled(): Promise<boolean>;
  isRequestProviderNoteEnabled(): Promise<boolean>;
}

export const AppActionsContext = createContext<AppActions | undefined>(undefined);
AppActionsContext.displayName = 'AppActions';

export const useAppActions = (): AppActions => {
  const actions = useContext(AppActionsContext);
  if (!actions) throw new Error('useAppActions must be used within a AppActionsProvider');
  return actions;
};

/** For callers that can do without a host. */
export const useOptionalAppActions = () => useContext(AppActionsContext);
