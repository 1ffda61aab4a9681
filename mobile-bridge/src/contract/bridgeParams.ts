import type { ApolloLink } from '@apollo/client';
import type { AppContextType } from './AppContextType';
import type { Features } from './Features';
import type { UrgentCareSchedulingData, VisitsFeatureData, WebSchedulerOptions } from './featureData';

/** The tokens of the signed-in patient. While `authToken` is empty the package renders nothing. */
export interface AuthObject {
  lastAuthUser: string;
  authToken: string;
  accessToken: string;
  refreshToken: string;
}

export interface EnvironmentVariables {
  /** The service-layer endpoint. */
  BASE_URL: string;
  GOOGLE_API_KEY: string;
  /** Sent as the "x-app-key" header. */
  APP_KEY: string;
  /** The care engine. */
  TERN_API_URL: string;
  AUTHENTICATED_ORIOLE_SCHEDULER: string;
  AUTHENTICATED_WRN_SCHEDULER: string;
  REQUEST_PROVIDER_NOTE_ORIOLE_URL: string;
}

type FeatureData = VisitsFeatureData | UrgentCareSchedulingData | WebSchedulerOptions;

export interface FeatureOptions {
  name: Features;
  data?: FeatureData;
}

/** The bridge parameters: everything that the host passes to the package, except the callbacks. */
export interface IAppContext {
  appContext: AppContextType;
  authObject: AuthObject;
  environmentVariables: EnvironmentVariables;
  requestedFeature: Features | FeatureOptions;
  /** The host app's version. */
  version: string;
  isMessagingTestResultsEnabled?: boolean;
  isRequestProviderNoteEnabled?: boolean;
  /** Wren only: status bar and headers in the brand's colour. */
  isLegacyHeaderColorsEnabled?: boolean;
  /** The host's own token renewal and authorization. */
  customLink?: ApolloLink;
}

export type BridgeRootNavigationParams = { BridgeRoot: IAppContext };
export type BridgeBottomTabsNavigationParams = { BridgeBottomTabs: undefined };
