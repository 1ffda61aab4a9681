import { ApolloLink } from '@apollo/client';
import { appInfo } from '@wren/device';
import {
  AppContextType,
  type FeatureOptions,
  type Features,
  type IAppContext,
  purgeStoredCache,
} from '@wren/mobile-bridge';
import { onAccountLeft } from '../../core/accountCleanup';
import {
  FeatureStatus,
  getRemoteConfigFeatureFlags,
  RemoteConfigKeys,
} from '../../core/flags/remoteSwitches';
import { authLink } from '../../core/graphql/links/authLink';
import TokenRefreshLink from '../../core/graphql/links/TokenRefreshLink';
import { koloAuth } from '../../core/session/tokenStore';
import { settings } from '../../core/settings';

/** The addresses and keys of the build, for the package. */
export const environmentVariables = {
  BASE_URL: settings.serviceLayerEndpoint,
  GOOGLE_API_KEY: settings.maps.packageKey,
  APP_KEY: settings.identity.appKey,
  TERN_API_URL: settings.careEngineAddress,
  AUTHENTICATED_ORIOLE_SCHEDULER: settings.pages.orioleScheduler,
  AUTHENTICATED_WRN_SCHEDULER: settings.pages.wrnScheduler,
  REQUEST_PROVIDER_NOTE_ORIOLE_URL: settings.pages.providerNote,
};

// The package does so too, but only where it has shown something since the start.
onAccountLeft(purgeStoredCache);

const isEnabled = async (key: RemoteConfigKeys, fallback: FeatureStatus) =>
  (await getRemoteConfigFeatureFlags(key, fallback)) === FeatureStatus.Enabled;

/**
 * What a feature of the package is opened with. For a guest the tokens are empty, and the package shows nothing.
 * A feature whose data waits for a switch is passed as a promise, so that all switches are read side by side.
 */
export const buildBridgeParams = async (
  feature: Features | FeatureOptions | Promise<FeatureOptions>,
): Promise<IAppContext> => {
  const [requestedFeature, record, isRequestProviderNoteEnabled, isMessagingTestResultsEnabled] =
    await Promise.all([
      feature,
      koloAuth.getCurrent(),
      isEnabled(RemoteConfigKeys.REQUEST_PROVIDER_NOTES, FeatureStatus.Enabled),
      isEnabled(RemoteConfigKeys.TEST_RESULT_MESSAGING, FeatureStatus.Disabled),
    ]);
  const { userId = '', accessToken = '', refreshToken = '' } = record ?? {};
  return {
    appContext: AppContextType.kestrel,
    authObject: { lastAuthUser: userId, authToken: accessToken, accessToken, refreshToken },
    requestedFeature,
    environmentVariables,
    version: appInfo.version,
    isRequestProviderNoteEnabled,
    isMessagingTestResultsEnabled,
    // A screen that stays open longer than its token goes on with the renewed one.
    customLink: ApolloLink.from([TokenRefreshLink, authLink]),
  };
};
