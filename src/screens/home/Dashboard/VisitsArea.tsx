import { BillingReminder, Features, type IAppContext, UpcomingVisits } from '@wren/mobile-bridge';
import { use, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import { useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/auth';
import {
  TabsParamsContext,
  useNavigateToBilling,
  useNavigateToBridgeVisit,
  useNavigateToBridgeVisits,
  useNavigateToBridgeVisitsWebView,
} from '#/hooks/bridge';
import { AppointmentsDashboardFaq } from './AppointmentsDashboardFaq';
import { AppointmentsDashboardUnauthenticated } from './AppointmentsDashboardUnauthenticated';
import { VisitsPlaceholder } from './VisitsPlaceholder';

interface PatientsVisitsProps {
  params: IAppContext;
  openBilling: () => void;
}

const LONGEST_WAIT = 2000;

/**
 * Whether a part of home has loaded, or taken too long. What stands below waits for that: otherwise the part would move
 * it just as the patient presses it.
 */
const useIsSettled = () => {
  const [isSettled, setIsSettled] = useState(false);
  const settle = useCallback(() => setIsSettled(true), []);
  useEffect(() => {
    const timer = setTimeout(settle, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [settle]);
  return [isSettled, settle] as const;
};

/** The patient's upcoming visits and balance, rendered by the feature package. */
const PatientsVisits = ({ params, openBilling }: PatientsVisitsProps) => {
  const routeParams = useRouteParams<'Dashboard'>();
  const reminderStatus = useFeatureStatus(RemoteConfigKeys.BILLING_REMINDER, FeatureStatus.Enabled);
  const hasReminder = reminderStatus === FeatureStatus.Enabled;
  // Undefined while the switch loads.
  const isReminderOff = reminderStatus !== undefined && !hasReminder;
  const openVisits = useNavigateToBridgeVisits();
  const [areVisitsSettled, onVisitsLoaded] = useIsSettled();
  const [isBalanceSettled, onBalanceLoaded] = useIsSettled();
  const [visitsParams, billingParams] = useMemo(
    () =>
      [Features.UpcomingVisits, Features.BillingReminder].map(requestedFeature => ({
        ...params,
        requestedFeature,
      })),
    [params],
  );

  return (
    <>
      <UpcomingVisits
        key={routeParams.refreshUpcomingAppointments}
        bridgeParams={visitsParams}
        placeholder={<VisitsPlaceholder />}
        onLoaded={onVisitsLoaded}
        navigateToVisit={useNavigateToBridgeVisit()}
        navigateToUpcomingVisits={() => openVisits('upcoming')}
        navigateToVisitsWebView={useNavigateToBridgeVisitsWebView()}
      />
      {hasReminder && (
        <BillingReminder
          bridgeParams={billingParams}
          isHeld={!areVisitsSettled}
          onLoaded={onBalanceLoaded}
          onPress={openBilling}
        />
      )}
      {areVisitsSettled && (isBalanceSettled || isReminderOff) && <AppointmentsDashboardFaq />}
    </>
  );
};

const PatientsArea = ({ openBilling }: Pick<PatientsVisitsProps, 'openBilling'>) => {
  const { params, hasFailed } = use(TabsParamsContext);
  if (params) return <PatientsVisits params={params} openBilling={openBilling} />;
  return hasFailed ? <Text textAlign="center">There was an issue</Text> : <VisitsPlaceholder />;
};

/** A patient's visits, or a sign-in invitation for a guest. */
export const VisitsArea = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  // Called for guests too: it reports each opening of the home tab.
  const openBilling = useNavigateToBilling();

  return (
    <View style={styles.area}>
      {isSignedIn ? <PatientsArea openBilling={openBilling} /> : <AppointmentsDashboardUnauthenticated />}
    </View>
  );
};

const styles = StyleSheet.create({ area: { gap: spacing.gutter, marginTop: spacing.gutter } });
