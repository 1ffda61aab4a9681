import { NetworkStatus } from '@apollo/client';
import { BottomInset, useRetry, WuiList, WuiTabs } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AnalyticSegmentSource, useOncePerFocus } from '../../analytics';
import { useApp } from '../../contract';
import {
  ConnectAccountErrorScreen,
  checkAccountError,
  ErrorScreen,
  ListLoading,
  MissingPartNotice,
} from '../../panels';
import { BillingEmpty } from './BillingEmpty';
import { ClaimListItem } from './ClaimListItem';
import { useClosedClaims, useOpenClaims } from './records/billing.serviceLayer';
import { claimsOf, failureOf, listState, refetchInTurn } from './records/lists';
import type { Claim } from './records/types';
import { BillsAndPaymentStackRoutes, type BillsScreenProps } from './routes';
import { useBillingEvent } from './useBillingEvent';

export const BillsListScreen = ({ navigation }: BillsScreenProps<'BillsListScreen'>) => {
  const { t } = useTranslation('billsAndPayment');
  const { appContext } = useApp();
  const recordEvent = useBillingEvent();
  const open = useOpenClaims();
  const closed = useClosedClaims();
  const openClaims = claimsOf(open.data?.patient?.claimsOpen, open.error);
  const closedClaims = claimsOf(closed.data?.patient?.claimsClosed, closed.error);
  const openState = listState(open, 'claimsOpen', openClaims);
  const closedState = listState(closed, 'claimsClosed', closedClaims);
  const [showsOpen, setShowsOpen] = useState(openState !== 'empty');
  const { retry, isRetrying } = useRetry(() => refetchInTurn(open, closed));

  useOncePerFocus(
    [open, closed].every(({ networkStatus }) => networkStatus === NetworkStatus.ready),
    () =>
      recordEvent('viewAllBills', {
        noOpenClaimData: String(!openClaims.length),
        noClosedClaimData: String(!closedClaims.length),
      }),
  );

  const showTab = (isOpen: boolean) => () => {
    recordEvent(isOpen ? 'clickOutstandingClaimsTab' : 'clickPaidClaimsTab');
    setShowsOpen(isOpen);
  };

  const viewBill = (claim: Claim) => {
    recordEvent('clickViewBillDetails', { type: claim.__typename });
    navigation.navigate(BillsAndPaymentStackRoutes.BillDetailScreen, { claim });
  };

  const renderClaimListItem = ({ item }: { item: Claim }) => (
    <ClaimListItem claim={item} onClick={() => viewBill(item)} />
  );

  const loadingView = (
    <View testID="bills-list-loading">
      <ListLoading />
    </View>
  );
  const empty = `billsList.emptyState.${showsOpen ? 'openClaims' : 'closedClaims'}` as const;
  const state = showsOpen ? openState : closedState;
  const failure = showsOpen ? failureOf(open.error, 'claimsOpen') : failureOf(closed.error, 'claimsClosed');
  const errorView = <ErrorScreen error={failure} source={AnalyticSegmentSource.billing} />;

  const emptyView = () => {
    if (state === 'loading') return loadingView;
    if (state === 'failed') return errorView;
    return <BillingEmpty title={t(`${empty}.title`)} description={t(`${empty}.description`)} />;
  };

  if (checkAccountError(appContext, closed.error)) return <ConnectAccountErrorScreen />;
  if (closedState === 'loading') return loadingView;
  if (closedState === 'failed' && openState === 'failed') return errorView;
  return (
    <WuiList<Claim>
      testID="billing-list"
      data={showsOpen ? openClaims : closedClaims}
      keyExtractor={({ claimId }) => String(claimId)}
      ListFooterComponent={BottomInset}
      renderItem={renderClaimListItem}
      dividerStyle="dividerOnlyleftMargin"
      refreshing={isRetrying}
      onRefresh={retry}
      ListHeaderComponent={
        <>
          <WuiTabs
            leftTabTitle={t('billsList.tabs.outstanding')}
            rightTabTitle={t('billsList.tabs.paid')}
            initialTab={showsOpen ? 'left' : 'right'}
            leftTabOnClickCallback={showTab(true)}
            rightTabOnClickCallback={showTab(false)}
          />
          {failure && state === 'content' && <MissingPartNotice text={t('billsNotLoaded')} />}
        </>
      }
      ListEmptyComponent={emptyView()}
    />
  );
};
