import { NetworkStatus } from '@apollo/client';
import { useLoadState, WuiButton, WuiRefreshControl, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource, useOncePerFocus } from '../../../analytics';
import {
  HeaderDefault,
  RootView,
  Title,
  TitleContainer,
  useScrollAnimationHandler,
  withScrollAnimation,
} from '../../../chrome';
import { dateFormats, formatDate } from '../../../formats';
import { ErrorScreen, ListLoading, MissingPartNotice } from '../../../panels';
import { refetchOnScreen } from '../../../queries/refetchOnScreen';
import { useInsurance } from '../../insurance/useInsurance';
import { BillingLozenge } from '../BillingLozenge';
import { PaymentHistoryListItem } from '../payments/PaymentHistoryListItem';
import { getInsuranceName, groupPatientPaymentsById, summaryOf } from '../records/amounts';
import { useClaimDetails } from '../records/billing.serviceLayer';
import { failureOf } from '../records/lists';
import { reloadClaim } from '../records/reloadClaim';
import { type ClaimTransaction, isOpenClaim } from '../records/types';
import { BillsAndPaymentStackRoutes, type BillsScreenProps, paymentOf } from '../routes';
import { Section } from '../Section';
import { BillingPayButtons } from '../support/BillingPayButtons';
import { BillingQuestionCTA } from '../support/BillingQuestionCTA';
import { BillsAndPaymentSupportModal } from '../support/BillsAndPaymentSupportModal';
import { TotalDue } from '../TotalDue';
import { useBillingEvent } from '../useBillingEvent';
import { useClaimTitle } from '../useClaimTitle';
import { ServicesSection, SummarySection } from './sections';

const SHOWN_PAYMENTS = 3;

export const BillDetailScreen = withScrollAnimation(
  ({ navigation, route }: BillsScreenProps<'BillDetailScreen'>) => {
    const { t } = useTranslation('billsAndPayment');
    const [claim, setClaim] = useState(route.params.claim);
    const { title, providerName } = useClaimTitle(claim);
    const recordEvent = useBillingEvent();
    const onScroll = useScrollAnimationHandler();
    const result = useClaimDetails({ claimId: claim.claimId });
    const insurances = useInsurance().data;
    const details = result.data?.patient?.claim;
    const refetch = async () => {
      refetchOnScreen(result.client, ['PATIENT_ATTRIBUTION_DATA']);
      const [latest] = await Promise.all([reloadClaim(result.client, claim), result.refetch()]);
      if (latest) setClaim(latest);
    };
    const { state, retry, isRetrying } = useLoadState({ ...result, refetch }, details);
    const [showsSupport, setShowsSupport] = useState(false);

    useOncePerFocus(result.networkStatus === NetworkStatus.ready, () => recordEvent('viewBillDetails'));

    if (state === 'loading' || state === 'failed') {
      return (
        <RootView>
          <HeaderDefault title="" />
          <TitleContainer>
            <Title text={title} />
          </TitleContainer>
          {state === 'failed' ? (
            <ErrorScreen error={result.error} source={AnalyticSegmentSource.billing} />
          ) : (
            <View testID="bill-details-loading">
              <ListLoading />
            </View>
          )}
        </RootView>
      );
    }

    const serviceDate = formatDate(claim.serviceDate ?? '', dateFormats.fullDate) ?? '';
    const canBePaid = isOpenClaim(claim) && claim.outstanding !== 0;
    const summary = summaryOf(claim);
    const hasCharges = Boolean(claim.chargeLevelDetails?.some(({ amount }) => amount !== null));
    const transactions = groupPatientPaymentsById(summary.patientPayments);
    const insurer =
      getInsuranceName(details?.primaryInsurancePayer?.insuranceId, insurances) ||
      getInsuranceName(details?.secondaryInsurancePayer?.insuranceId, insurances);
    const onPressViewPaymentHistory = () =>
      navigation.navigate(BillsAndPaymentStackRoutes.PaymentHistoryListScreen, { transactions });
    const onPressPaymentHistoryListItem = (transaction: ClaimTransaction) =>
      navigation.navigate(BillsAndPaymentStackRoutes.PaymentDetailsScreen, {
        payment: paymentOf(transaction),
      });

    return (
      <RootView>
        <HeaderDefault title={title} />
        <ScrollView
          testID="billing-detail-scroll"
          onScroll={onScroll}
          scrollEventThrottle={5}
          refreshControl={<WuiRefreshControl refreshing={isRetrying} onRefresh={retry} />}
        >
          <TitleContainer>
            <Title text={title} />
            <WuiText text={serviceDate} />
          </TitleContainer>
          {(failureOf(result.error, 'claim') || !hasCharges || claim.amountDue === undefined) && (
            <MissingPartNotice text={t('billNotLoaded')} />
          )}
          {claim.amountDue !== undefined && <TotalDue amount={claim.amountDue} />}
          <BillingLozenge claim={claim} />
          {canBePaid && <BillingPayButtons />}
          {!canBePaid && hasCharges && (
            <View style={styles.history}>
              <WuiButton
                text={t('billDetails.viewPaymentHistory')}
                buttonVariant="secondary"
                buttonSize="medium"
                onPress={onPressViewPaymentHistory}
              />
            </View>
          )}
          {hasCharges && <SummarySection summary={summary} insurer={insurer} providerName={providerName} />}
          <ServicesSection procedures={details?.procedures} date={serviceDate} />
          {transactions.length > 0 && (
            <Section
              heading={t('billDetails.paymentHistory')}
              button={
                transactions.length > SHOWN_PAYMENTS && {
                  text: t('billDetails.button.viewMore'),
                  onPress: onPressViewPaymentHistory,
                }
              }
            >
              {transactions.slice(0, SHOWN_PAYMENTS).map(transaction => (
                <PaymentHistoryListItem
                  key={transaction.transactionId}
                  {...paymentOf(transaction)}
                  onPress={() => onPressPaymentHistoryListItem(transaction)}
                />
              ))}
            </Section>
          )}
          <BillingQuestionCTA onPressGetHelp={() => setShowsSupport(true)} />
        </ScrollView>
        <BillsAndPaymentSupportModal visible={showsSupport} setVisible={setShowsSupport} />
      </RootView>
    );
  },
);

const styles = StyleSheet.create({ history: { paddingHorizontal: 20 } });
