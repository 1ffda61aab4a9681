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
import { claimsOf, refetchInTurn } from './records/lists';
import type { Claim } from './records/types';
import { BillsAndPaymentStackRoutes, type BillsScreenProps } from './routes';
import { useBillingEvent } from './useBillingEvent';

export const BillsListScreen = ({ navigation }: BillsScreenProps<'BillsListScreen'>) => {
  const { t } = useTranslation('billsAndPayment');
  const { appContext } = useApp();
  const recordEvent = useBillingEvent();
  const openResult = useOpenClaims();
  const closedResult = useClosedClaims();
  const open = claimsOf(openResult, 'claimsOpen');
  const closed = claimsOf(closedResult, 'claimsClosed');
  const [showsOpen, setShowsOpen] = useState(open.state !== 'empty');
  const { retry, isRetrying } = useRetry(() => refetchInTurn(openResult, closedResult));

  useOncePerFocus(
    [openResult, closedResult].every(({ networkStatus }) => networkStatus === NetworkStatus.ready),
    () =>
      recordEvent('viewAllBills', {
        noOpenClaimData: String(!open.claims.length),
        noClosedClaimData: String(!closed.claims.length),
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
  const { claims, isComplete, state } = showsOpen ? open : closed;
  const { error } = showsOpen ? openResult : closedResult;
  const errorView = <ErrorScreen error={error} source={AnalyticSegmentSource.billing} />;

  const emptyView = () => {
    if (state === 'loading') return loadingView;
    if (!isComplete) return errorView;
    return <BillingEmpty title={t(`${empty}.title`)} description={t(`${empty}.description`)} />;
  };

  if (checkAccountError(appContext, closedResult.error)) return <ConnectAccountErrorScreen />;
  if (closed.state === 'loading') return loadingView;
  if (closed.state === 'failed' && open.state === 'failed') return errorView;
  return (
    <WuiList<Claim>
      testID="billing-list"
      data={claims}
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
          {!isComplete && claims.length > 0 && <MissingPartNotice text={t('billsNotLoaded')} />}
        </>
      }
      ListEmptyComponent={emptyView()}
    />
  );
};
