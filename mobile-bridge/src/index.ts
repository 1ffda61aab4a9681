/*
 * The package's public API. Screens and components are lazy-loaded, so that importing a contract value
 * doesn't pull in the whole package.
 */
import { lazyChunk } from '@wren/mobile-ui';
import { version } from '../package.json';
import { billingReminder, messaging, orioleAppointments, visits } from './features/chunks';

export { purgeStoredCache } from './client/persistedCache';
export { type AppActions, AppActionsContext } from './contract/AppActionsContext';
export { AppContextType } from './contract/AppContextType';
export type {
  AuthObject,
  BridgeBottomTabsNavigationParams,
  BridgeRootNavigationParams,
  EnvironmentVariables,
  FeatureOptions,
  IAppContext,
} from './contract/bridgeParams';
export { BridgeRootRoute, Features } from './contract/Features';
export { reloadVisitLists } from './features/visits/forgetVisitLists';
export { hasVisitAt } from './features/visits/records/hasVisitAt';
export { BottomNavbar } from './hostShell/navbar/BottomNavbar';
export { useHandlePortalInvite } from './hostShell/useHandlePortalInvite';
export { useUnreadMessages } from './hostShell/useUnreadMessages';
export {
  useGraphQLLazyQuery,
  useGraphQLMutation,
  useGraphQLQuery,
  useRefetchOnAppResume,
} from './queries';
export { mapToFeature } from './router/requestedFeature';
export type {
  AWSDKAttachment,
  AWSDKContact,
  AWSDKInboxMessage,
  AWSDKInboxMessageDetails,
  AWSDKSentMessage,
  AWSDKSentMessageDetails,
  AWSDKTopic,
} from './standAlone/amwellMessaging';
export { AmwellMessagingModule } from './standAlone/amwellMessaging';
export { addResourcesToi18n } from './translation';
export type { default as packageTexts } from './translation/resources/index.generated';

export const bridgeVersion = version;

const router = lazyChunk(() => import('./router'));

export const BillingReminder = billingReminder.block('BillingReminder');
export const Messaging = messaging.screen('MessagingStack');
export const OrioleAppointments = orioleAppointments.block('OrioleAppointments');
export const RootNavigation = router.screen('RootNavigation');
/** For a screen that leads to features, so that the first one opens without the host's spinner before its own. */
export const preloadNavigation = () => void router.preload().catch(() => undefined);
export const RootNavigationStack = router.screen('RootNavigationStack');
export const UpcomingVisits = visits.block('UpcomingVisits');
