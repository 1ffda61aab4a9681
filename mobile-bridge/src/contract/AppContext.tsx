/*
 * Hands the host's bridge parameters down the React tree: `AppProvider` supplies them and `useApp`
 * reads them.
 */
import { createContext, type ReactNode, useContext } from 'react';
import type { IAppContext } from './bridgeParams';

const AppContext = createContext<IAppContext | undefined>(undefined);
AppContext.displayName = 'App';

export const AppProvider = ({ value, children }: { value: IAppContext; children: ReactNode }) => (
  <AppContext.Provider value={value}>{children}</AppContext.Provider>
);

export const useApp = (): IAppContext => {
  const app = useContext(AppContext);
  // The context defaults to undefined, so this catches a caller outside the provider.
  if (!app) throw new Error('useApp must be used within a AppProvider');
  return app;
};
