/*
 * What a host may import. Screens and blocks come in files of their own, read when they are first shown, so that
 * a value of the contract costs no more than itself.
 */
import { lazy } from 'react';
import { block } from './block';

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
export { BottomNavbar } from './hostShell/navbar/BottomNavbar';
export { useHandlePortalInvite } from './hostShell/useHandlePortalInvite';
export { useUnreadMessages } from './hostShell/useUnreadMessages';
export { BillingReminder } from './placeholders/blocks';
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

export const Messaging = lazy(async () => ({
  default: (await import('./placeholders/features')).MessagingStack,
}));
export const OrioleAppointments = block(
  async () => (await import('./features/orioleAppointments/OrioleAppointments')).OrioleAppointments,
);
export const RootNavigation = lazy(async () => ({
  default: (await import('./standAlone/RootNavigation')).RootNavigation,
}));
export const RootNavigationStack = lazy(async () => ({
  default: (await import('./router/RootNavigationStack')).RootNavigationStack,
}));
export const UpcomingVisits = block(
  async () => (await import('./features/visits/upcoming/UpcomingVisits')).UpcomingVisits,
);
