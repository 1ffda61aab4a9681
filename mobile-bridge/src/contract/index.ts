export {
  type AppActions,
  AppActionsContext,
  useAppActions,
  useOptionalAppActions,
} from './AppActionsContext';
export { AppProvider, useApp } from './AppContext';
export { AppContextType, LineOfBusinessType, lineOfBusinessOf } from './AppContextType';
export type * from './bridgeParams';
export { BridgeRootRoute, Features } from './Features';
export type * from './featureData';
export { NavigationMap } from './NavigationMap';
export { useFeatureData } from './useFeatureData';
