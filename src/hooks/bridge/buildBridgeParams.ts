import { ApolloLink } from '@apollo/client';
import { appInfo } from '@wren/device';
import {
  AppContextType,
  type FeatureOptions,
  type Features,
  type IAppContext,
  purgeStoredCache,
} from '@wren/mobile-bridge';
import { onAccountLeft } from '#/core/accountCleanup';
import { FeatureStatus, getRemoteConfigFeatureFlags, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { authLink } from '#/core/graphql/links/authLink';
import TokenRefreshLink from '#/core/graphql/links/TokenRefreshLink';
import { koloAuth } from '#/core/session/tokenStore';
import { settings } from '#/core/settings';

/** The build's URLs and keys, for the package. */
export const environmentVariables = {
  BASE_URL: settings.serviceLayerEndpoint,
  GOOGLE_API_KEY: settings.maps.packageKey,
  APP_KEY: settings.identity.appKey,
  TERN_API_URL: settings.careEngineAddress,
  AUTHENTICATED_ORIOLE_SCHEDULER: settings.pages.orioleScheduler,
  AUTHENTICATED_WRN_SCHEDULER: settings.pages.wrnScheduler,
  REQUEST_PROVIDER_NOTE_ORIOLE_URL: settings.pages.providerNote,
};

// The package purges it too, but only if it has been mounted since launch.
onAccountLeft(purgeStoredCache);

const isEnabled = async (key: RemoteConfigKeys, fallback: FeatureStatus) =>
  (await getRemoteConfigFeatureFlags(key, fallback)) === FeatureStatus.Enabled;

/**
 * Builds the params that a package feature is opened with. For a guest the tokens are empty, and the package
 * renders nothing. Pass a promise if the feature's data depends on a flag, so that all flags load in
 * parallel.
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
    // Lets a screen that outlives its token continue with the refreshed one.
    customLink: ApolloLink.from([TokenRefreshLink, authLink]),
  };
};
