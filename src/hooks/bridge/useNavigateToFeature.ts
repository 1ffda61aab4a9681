/*
 * Opens package features by building their params and then jumping to the bridge screen. The visit
 * features pass a promise that carries a remote flag, so the flag loads alongside the tokens and
 * the other flags. The visit hooks return module-level functions, which keep their identity
 * between renders; the billing hook adds analytics around the same path.
 */
import { type FeatureOptions, Features } from '@wren/mobile-bridge';
import { useCallback, useEffect } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '#/core/analytics/productEvents';
import { useAnalytics } from '#/core/analytics/useAnalytics';
import { FeatureStatus, getRemoteConfigFeatureFlags, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { beginOpening } from '#/core/routing/beginOpening';
import { jump } from '#/core/routing/jump';
import { buildBridgeParams } from './buildBridgeParams';

/** Opens a package feature, unless the patient has gone elsewhere by the time its params are known. */
export const openFeature = async (...feature: Parameters<typeof buildBridgeParams>) => {
  // Must be called before the await, so that `isAwaited` can tell afterwards whether this opening
  // still stands. If it doesn't, the params are dropped and no screen opens.
  const isAwaited = beginOpening();
  const params = await buildBridgeParams(...feature);
  if (isAwaited()) jump('BridgeRoot', params);
};

/**
 * Callers hand over the promise without awaiting it, and `buildBridgeParams` resolves it in its
 * `Promise.all`. With the flag enabled, `{ appointmentId: 401 }` becomes `{ appointmentId: 401,
 * virtualJoinEnabled: true }`.
 */
const withVirtualJoin = async (name: Features, data: object): Promise<FeatureOptions> => {
  const status = await getRemoteConfigFeatureFlags(RemoteConfigKeys.VIRTUAL_JOIN, FeatureStatus.Enabled);
  return { name, data: { ...data, virtualJoinEnabled: status === FeatureStatus.Enabled } };
};

/**
 * `Number` makes '401' and 401 the same appointment id. The id must be numeric, because other text
 * would become NaN.
 */
const openVisit = (visitId: string | number) =>
  openFeature(withVirtualJoin(Features.VisitDetails, { appointmentId: Number(visitId) }));
const openVisits = (appointmentsTimeFrame: string) =>
  openFeature(withVirtualJoin(Features.Visits, { appointmentsTimeFrame }));
const openVisitsWebView = (uri: string) => openFeature({ name: Features.VisitsWebView, data: { uri } });

export const useNavigateToBridgeVisit = () => openVisit;

/** Opens the list of visits, "upcoming" or "past". */
export const useNavigateToBridgeVisits = () => openVisits;

/** Opens a visit's web page. */
export const useNavigateToBridgeVisitsWebView = () => openVisitsWebView;

const segments = { source: AnalyticSegmentSource.N_A, appBrand: APP_BRAND };

/**
 * Mounting records a view of the outstanding bill, so call this only where the entry to billing is
 * shown. The returned function records the click, then opens the feature.
 */
export const useNavigateToBilling = () => {
  const recordEvent = useAnalytics();

  useEffect(() => {
    recordEvent(AnalyticEventName.homeViewBillingOutstanding, segments);
  }, [recordEvent]);

  return useCallback(() => {
    recordEvent(AnalyticEventName.homeClickBillingOutstanding, segments);
    return openFeature(Features.BillsAndPayment);
  }, [recordEvent]);
};
