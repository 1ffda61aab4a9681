import { useNavigation } from '@react-navigation/native';
import { Features } from '@wren/mobile-bridge';
import { useCallback, useEffect } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '../../core/analytics/productEvents';
import { useAnalytics } from '../../core/analytics/useAnalytics';
import {
  FeatureStatus,
  getRemoteConfigFeatureFlags,
  RemoteConfigKeys,
} from '../../core/flags/remoteSwitches';
import { useBridgeParams } from './useBridgeParams';

const isVirtualJoinEnabled = async () =>
  (await getRemoteConfigFeatureFlags(RemoteConfigKeys.VIRTUAL_JOIN, FeatureStatus.Enabled)) ===
  FeatureStatus.Enabled;

const useOpenFeature = () => {
  const { navigate } = useNavigation();
  const { buildParams } = useBridgeParams();
  return useCallback(
    async (...feature: Parameters<typeof buildParams>) =>
      navigate('BridgeRoot', await buildParams(...feature)),
    [buildParams, navigate],
  );
};

/** Opens one visit. */
export const useNavigateToBridgeVisit = () => {
  const openFeature = useOpenFeature();
  return useCallback(
    async (visitId: string | number) => {
      const data = { appointmentId: Number(visitId), virtualJoinEnabled: await isVirtualJoinEnabled() };
      await openFeature({ name: Features.VisitDetails, data });
    },
    [openFeature],
  );
};

/** Opens the list of visits, "upcoming" or "past". */
export const useNavigateToBridgeVisits = () => {
  const openFeature = useOpenFeature();
  return useCallback(
    async (appointmentsTimeFrame: string) => {
      const data = { appointmentsTimeFrame, virtualJoinEnabled: await isVirtualJoinEnabled() };
      await openFeature({ name: Features.Visits, data });
    },
    [openFeature],
  );
};

/** Opens a page that belongs to a visit. */
export const useNavigateToBridgeVisitsWebView = () => {
  const openFeature = useOpenFeature();
  return useCallback(
    (uri: string) => openFeature({ name: Features.VisitsWebView, data: { uri } }),
    [openFeature],
  );
};

const segments = { source: AnalyticSegmentSource.N_A, appBrand: APP_BRAND };

/** Opens bills and payment. */
export const useNavigateToBilling = () => {
  const openFeature = useOpenFeature();
  const recordEvent = useAnalytics();

  useEffect(() => {
    recordEvent(AnalyticEventName.homeViewBillingOutstanding, segments);
  }, [recordEvent]);

  return useCallback(() => {
    recordEvent(AnalyticEventName.homeClickBillingOutstanding, segments);
    return openFeature(Features.BillsAndPayment);
  }, [openFeature, recordEvent]);
};
