import { NetworkStatus } from '@apollo/client';
import { useRetry, WuiRefreshControl } from '@wren/mobile-ui';
import { format, subYears } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { useOncePerFocus } from '../../../analytics/useOncePerFocus';
import { HeaderControl } from '../../../chrome/HeaderControl';
import { useScrollAnimationHandler, withScrollAnimation } from '../../../chrome/ScrollAnimation';
import { dateFormats } from '../../../formats';
import { MissingPartNotice } from '../../../panels/MissingPartNotice';
import { Modal } from '../../../panels/Modal';
import { LargeTitle, RecordPage } from '../../../panels/RecordPage';
import { SvgAssets } from '../../../pictures';
import { refetchOnScreen } from '../../../queries/refetchOnScreen';
import { BillingLozenge } from '../BillingLozenge';
import { ClaimListItem } from '../ClaimListItem';
import { getTotalDueForAllOpenClaims } from '../records/amounts';
import { useOpenClaims, useStatements } from '../records/billing.serviceLayer';
import { isOverdue } from '../records/billStatus';
import { claimsOf, failureOf, listState, refetchInTurn } from '../records/lists';
import { type Claim, ClaimType } from '../records/types';
import { BillsAndPaymentStackRoutes, type BillsScreenProps } from '../routes';
import { Section } from '../Section';
import { StatementListItem } from '../statements/StatementListItem';
import { BillingPayButtons } from '../support/BillingPayButtons';
import { BillsAndPaymentSupportModal } from '../support/BillsAndPaymentSupportModal';
import { TotalDue } from '../TotalDue';
import { useBillingEvent } from '../useBillingEvent';
import { BillingActionMenu, type MenuChoice } from './BillingActionMenu';
import { BillsAndPaymentLoading } from './BillsAndPaymentLoading';

const SHOWN_ROWS = 3;
const STATEMENT_YEARS = 15;

const statementWindow = (today: Date) => ({
  startDate: format(subYears(today, STATEMENT_YEARS), dateFormats.dbDate),
  endDate: format(today, dateFormats.dbDate),
});

export const BillsAndPaymentScreen = withScrollAnimation(
  ({ navigation }: BillsScreenProps<'BillsAndPaymentLandingScreen'>) => {
    const { t } = useTranslation('billsAndPayment');
    const { t: tError } = useTranslation('errorScreen');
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
    const [explainsStatements, setExplainsStatements] = useState(false);

    const claims = claimsOf(claimsResult.data?.patient?.claimsOpen);
    const totalDue = failureOf(claimsResult.error, 'claimsOpen')
      ? undefined
      : getTotalDueForAllOpenClaims(claims);
    const statements = [...(statementsResult.data?.patient?.statements?.items ?? [])].reverse();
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

    const button = (text: string, event: Parameters<typeof recordEvent>[0], choice: MenuChoice) => ({
      text,
      onPress: () => {
        recordEvent(event);
        open(choice);
      },
    });

    const onSelectActionMenu = (destination: MenuChoice) => {
      recordEvent('clickBillingMenu', { destination });
      open(destination);
    };

    const openClaim = (claim: Claim) => {
      recordEvent('clickViewBillDetails', { type: ClaimType.OPEN });
      navigation.navigate(BillsAndPaymentStackRoutes.BillDetailScreen, { claim });
    };

    return (
      <>
        <RecordPage
          state={statementsState === 'loading' ? 'loading' : listState(claimsResult, 'claimsOpen', claims)}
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
            {totalDue === undefined ? (
              <MissingPartNotice text={t('totalNotLoaded')} />
            ) : (
              <TotalDue amount={totalDue} numOutstanding={claims.length} />
            )}
            <BillingPayButtons />
            <Section
              isLarge
              heading={t('header.bills')}
              note={!claims.length && t('billsAndPayment.noOutstandingBills')}
              button={
                claims.length
                  ? button(t('billsAndPayment.button.viewAllBills'), 'clickViewAllBills', 'BillsListScreen')
                  : button(t('billsAndPayment.button.viewPaidBills'), 'clickViewPaidBills', 'BillsListScreen')
              }
            >
              {claims.slice(0, SHOWN_ROWS).map(claim => (
                <ClaimListItem key={claim.claimId} claim={claim} onClick={() => openClaim(claim)} />
              ))}
            </Section>
            <Section
              isLarge
              heading={t('header.statements')}
              besideHeading={
                <HeaderControl
                  name={t('statementInfoModal.open')}
                  icon={SvgAssets.Info}
                  size={20}
                  onPress={() => setExplainsStatements(true)}
                />
              }
              note={
                statementsState === 'failed'
                  ? tError('somethingWentWrong')
                  : !statements.length && t('billsAndPayment.noStatements')
              }
              button={
                statements.length > 0 &&
                button(
                  t('billsAndPayment.button.viewAllStatements'),
                  'clickViewStatements',
                  'StatementListScreen',
                )
              }
            >
              {statements.slice(0, SHOWN_ROWS).map(statement => (
                <StatementListItem key={statement.statementId} {...statement} />
              ))}
            </Section>
          </ScrollView>
        </RecordPage>
        <Modal
          visible={explainsStatements}
          title={t('statementInfoModal.header')}
          description={t('statementInfoModal.description')}
          onClose={() => setExplainsStatements(false)}
        />
        <BillsAndPaymentSupportModal visible={showsSupport} setVisible={setShowsSupport} />
      </>
    );
  },
);

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
