import { NetworkStatus } from '@apollo/client';
import { useRetry, WuiRefreshControl } from '@wren/mobile-ui';
import { format, subYears } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { useOncePerFocus } from '../../../analytics/useOncePerFocus';
import { useScrollAnimationHandler, withScrollAnimation } from '../../../chrome/ScrollAnimation';
import { dateFormats } from '../../../formats';
import { MissingPartNotice } from '../../../panels/MissingPartNotice';
import { LargeTitle, RecordPage } from '../../../panels/RecordPage';
import { refetchOnScreen } from '../../../queries/refetchOnScreen';
import { BillingLozenge } from '../BillingLozenge';
import { ClaimListItem } from '../ClaimListItem';
import { getTotalDueForAllOpenClaims } from '../records/amounts';
import { useOpenClaims, useStatements } from '../records/billing.serviceLayer';
import { isOverdue } from '../records/billStatus';
import { claimsOf, listState, refetchInTurn } from '../records/lists';
import { type Claim, ClaimType } from '../records/types';
import { BillsAndPaymentStackRoutes, type BillsScreenProps } from '../routes';
import { Section } from '../Section';
import { BillingPayButtons } from '../support/BillingPayButtons';
import { BillsAndPaymentSupportModal } from '../support/BillsAndPaymentSupportModal';
import { TotalDue } from '../TotalDue';
import { useBillingEvent } from '../useBillingEvent';
import { BillingActionMenu, type MenuChoice } from './BillingActionMenu';
import { BillsAndPaymentLoading } from './BillsAndPaymentLoading';
import { StatementsSection } from './StatementsSection';

const SHOWN_BILLS = 3;
const STATEMENT_YEARS = 15;

const statementWindow = (today: Date) => ({
  startDate: format(subYears(today, STATEMENT_YEARS), dateFormats.dbDate),
  endDate: format(today, dateFormats.dbDate),
});

export const BillsAndPaymentScreen = withScrollAnimation(
  ({ navigation }: BillsScreenProps<'BillsAndPaymentLandingScreen'>) => {
    const { t } = useTranslation('billsAndPayment');
    const recordEvent = useBillingEvent();
    const onScroll = useScrollAnimationHandler();
    const claimsResult = useOpenClaims();
    const statementsResult = useStatements(statementWindow(new Date()));
    const { retry, isRetrying } = useRetry(() => {
      // The portal's address depends on it.
      refetchOnScreen(claimsResult.client, ['PATIENT_ATTRIBUTION_DATA']);
      return refetchInTurn(claimsResult, statementsResult);
    });
    const [showsSupport, setShowsSupport] = useState(false);

    const { claims, isComplete, state } = claimsOf(claimsResult, 'claimsOpen');
    // Each day has a window of its own. Until it has loaded, and if that fails, yesterday's statements stay.
    const statementsData = statementsResult.data ?? statementsResult.previousData;
    const statements = [...(statementsData?.patient?.statements?.items ?? [])].reverse();
    const statementsState = listState(statementsResult, 'statements', statements);

    useOncePerFocus(
      [claimsResult, statementsResult].every(({ networkStatus }) => networkStatus === NetworkStatus.ready),
      () =>
        recordEvent('viewBillingOverview', {
          noOpenClaimData: String(!claims.length),
          noStatementData: String(!statements.length),
        }),
    );

    const open = (choice: MenuChoice) => {
      if (choice === BillsAndPaymentStackRoutes.BillsListScreen) navigation.navigate(choice);
      else if (choice === BillsAndPaymentStackRoutes.StatementListScreen)
        navigation.navigate(choice, { statements });
      else setShowsSupport(true);
    };

    const onSelectActionMenu = (destination: MenuChoice) => {
      recordEvent('clickBillingMenu', { destination });
      open(destination);
    };

    const viewBills = () => {
      recordEvent(claims.length ? 'clickViewAllBills' : 'clickViewPaidBills');
      open('BillsListScreen');
    };

    const viewStatements = () => {
      recordEvent('clickViewStatements');
      open('StatementListScreen');
    };

    const viewBill = (claim: Claim) => {
      recordEvent('clickViewBillDetails', { type: ClaimType.OPEN });
      navigation.navigate(BillsAndPaymentStackRoutes.BillDetailScreen, { claim });
    };

    return (
      <>
        <RecordPage
          state={statementsState === 'loading' ? 'loading' : state}
          error={claimsResult.error ?? statementsResult.error}
          source={AnalyticSegmentSource.billing}
          loadingView={<BillsAndPaymentLoading />}
          headerRight={
            <BillingActionMenu
              knowsStatements={statementsState === 'content' || statementsState === 'empty'}
              onSelect={onSelectActionMenu}
            />
          }
        >
          <ScrollView
            testID="bills-and-payments-scroll"
            onScroll={onScroll}
            scrollEventThrottle={5}
            refreshControl={<WuiRefreshControl refreshing={isRetrying} onRefresh={retry} />}
            contentContainerStyle={styles.page}
          >
            <LargeTitle />
            {claims.some(isOverdue) && <BillingLozenge />}
            {isComplete ? (
              <TotalDue amount={getTotalDueForAllOpenClaims(claims)} numOutstanding={claims.length} />
            ) : (
              <MissingPartNotice text={t('totalNotLoaded')} />
            )}
            <BillingPayButtons />
            <Section
              isLarge
              heading={t('header.bills')}
              note={isComplete && !claims.length && t('billsAndPayment.noOutstandingBills')}
              button={{
                text: t(`billsAndPayment.button.${claims.length ? 'viewAllBills' : 'viewPaidBills'}`),
                onPress: viewBills,
              }}
            >
              {claims.slice(0, SHOWN_BILLS).map(claim => (
                <ClaimListItem key={claim.claimId} claim={claim} onClick={() => viewBill(claim)} />
              ))}
            </Section>
            <StatementsSection
              statements={statements}
              hasFailed={statementsState === 'failed'}
              onViewAll={viewStatements}
            />
          </ScrollView>
        </RecordPage>
        <BillsAndPaymentSupportModal visible={showsSupport} setVisible={setShowsSupport} />
      </>
    );
  },
);

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
