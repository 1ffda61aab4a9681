import { type RouteProp, useRoute } from '@react-navigation/native';
import { WebFrame } from '@wren/device';
import { AnalyticSegmentSource } from '../../analytics';
import { ErrorScreen } from '../../panels';
import type { VisitsRouteParams } from './routes';
import { useVisitsFeatureData } from './useVisitsFeatureData';

const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];
const invalidAddress = new Error('Invalid URL');

/** What is open to everyone on the way may only come from this machine. */
const readAddress = (text = '') => {
  if (!URL.canParse(text)) return undefined;
  const { protocol, hostname, href } = new URL(text);
  const isSafe = protocol === 'https:' || (protocol === 'http:' && LOOPBACK.includes(hostname));
  return isSafe ? href : undefined;
};

/** A page that belongs to a visit: its forms or its video call. */
export const WebViewScreen = () => {
  const { params } = useRoute<RouteProp<VisitsRouteParams, 'Web View'>>();
  const { uri } = useVisitsFeatureData();
  const address = readAddress(params?.uri || uri);
  if (!address) return <ErrorScreen error={invalidAddress} source={AnalyticSegmentSource.N_A} />;
  return <WebFrame url={address} title="Visit page" style={{ flex: 1 }} />;
};
