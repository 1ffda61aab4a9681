import { BottomInset, WuiList } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { newestFirst } from '../../../formats';
import { BillingEmpty } from '../BillingEmpty';
import { BillsAndPaymentStackRoutes, type BillsScreenProps, paymentOf } from '../routes';
import { useBillingEvent } from '../useBillingEvent';
import { PaymentHistoryListItem } from './PaymentHistoryListItem';

export const PaymentHistoryListScreen = ({
  navigation,
  route,
}: BillsScreenProps<'PaymentHistoryListScreen'>) => {
  const { t } = useTranslation('billsAndPayment');
  const recordEvent = useBillingEvent();

  useEffect(() => {
    recordEvent('viewPaymentHistory');
  }, [recordEvent]);

  return (
    <WuiList
      data={newestFirst(route.params.transactions.map(paymentOf), ({ postDate }) => postDate)}
      keyExtractor={({ transactionId }) => String(transactionId)}
      ListFooterComponent={BottomInset}
      renderItem={({ item: payment }) => (
        <PaymentHistoryListItem
          {...payment}
          onPress={() => {
            recordEvent('clickViewPaymentDetails');
            navigation.navigate(BillsAndPaymentStackRoutes.PaymentDetailsScreen, { payment });
          }}
        />
      )}
      dividerStyle="dividerOnlyleftMargin"
      ListEmptyComponent={
        <BillingEmpty
          title={t('paymentHistory.emptyState.title')}
          description={t('paymentHistory.emptyState.description')}
        />
      }
    />
  );
};
