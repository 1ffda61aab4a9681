export { buildBridgeParams } from './buildBridgeParams';
export { useAppActions } from './useAppActions';
export { useBridgeParams } from './useBridgeParams';
export {
  openFeature,
  useNavigateToBilling,
  useNavigateToBridgeVisit,
  useNavigateToBridgeVisits,
  useNavigateToBridgeVisitsWebView,
} from './useNavigateToFeature';
export { TabsParamsContext, useReadyBridgeParams } from './useReadyBridgeParams';
