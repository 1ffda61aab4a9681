import { type RouteProp, useRoute } from '@react-navigation/native';
import { pageOriginOf, WebFrame } from '@wren/device';
import { StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../analytics';
import { ErrorScreen } from '../../panels';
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
  if (!address || !pageOriginOf(address))
    return <ErrorScreen error={invalidUrlError} source={AnalyticSegmentSource.N_A} />;
  return <WebFrame url={new URL(address).href} title="Visit page" style={styles.page} />;
};

const styles = StyleSheet.create({ page: { flex: 1 } });
