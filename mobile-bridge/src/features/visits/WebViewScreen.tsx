/*
 * Shows a visit's web page at the address given by the route, or else at the one in the feature
 * data. An address that is missing or has no page origin leads to the error screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { pageOriginOf } from '@wren/device';
import { AnalyticSegmentSource } from '../../analytics';
import { ErrorScreen } from '../../panels';
import { WebPage } from '../webView/WebPage';
import type { VisitsRouteParams } from './routes';
import { useRefreshVisitAfterwards } from './useRefreshVisitAfterwards';
import { useVisitsFeatureData } from './useVisitsFeatureData';

const invalidUrlError = new Error('Invalid URL');

/** A visit's web page: its forms or its video call. */
export const WebViewScreen = () => {
  useRefreshVisitAfterwards();
  const { params } = useRoute<RouteProp<VisitsRouteParams, 'Web View'>>();
  const { uri } = useVisitsFeatureData();
  const address = params?.uri || uri;
  // This check must come before the URL is built below, since the constructor throws on text it
  // can't parse.
  if (!address || !pageOriginOf(address))
    return <ErrorScreen error={invalidUrlError} source={AnalyticSegmentSource.N_A} />;
  return <WebPage url={new URL(address).href} title="Visit page" />;
};
