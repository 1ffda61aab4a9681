import {
  Banner,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiIcon,
  WuiListItem,
  WuiText,
} from '@wren/mobile-ui';
import { Fragment, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOncePerFocus } from '../../../analytics';
import { Divider, RootView } from '../../../chrome';
import { dateFormats, formatDate } from '../../../formats';
import { SvgAssets } from '../../../pictures';
import { useReceiptPdf } from '../records/documents';
import type { BillsScreenProps } from '../routes';
import { longDate, Row } from '../rowParts';
import { useBillingEvent } from '../useBillingEvent';

const PaymentMethod = new Map([
  ['CASH', 'Cash'],
  ['CHECK', 'Check'],
  ['MC/VISA', 'Credit card'],
  ['AMEX', 'Credit card'],
  ['DISCOVER', 'Credit card'],
  ['HSA MC/VISA', 'Credit card (HSA)'],
  ['HSA AMERICAN EXPRESS', 'Credit card (HSA)'],
]);

export const PaymentDetailsScreen = ({ navigation, route }: BillsScreenProps<'PaymentDetailsScreen'>) => {
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  const { amount, postDate, method, transactionId, ePaymentId } = route.params.payment;
  const recordEvent = useBillingEvent();
  const receipt = useReceiptPdf(ePaymentId, postDate);

  useLayoutEffect(() => navigation.setOptions({ title: longDate(postDate) }), [navigation, postDate]);
  useOncePerFocus(true, () => recordEvent('viewPaymentDetails', { hasReceipt: String(Boolean(ePaymentId)) }));

  const viewReceipt = () => {
    recordEvent('clickReceiptPdf');
    void receipt.open();
  };

  const lines = [
    [t('paymentDetails.amount'), `${amount < 0 ? '-' : ''}$${Math.abs(amount).toFixed(2)}`],
    [t('paymentDetails.dateOfTransaction'), formatDate(postDate, dateFormats.fullDate) ?? ''],
    ...(method ? [[t('paymentDetails.description'), PaymentMethod.get(method.toUpperCase()) ?? method]] : []),
    [t('paymentDetails.transactionId'), String(transactionId)],
  ];

  return (
    <RootView edges={['bottom']}>
      <ScrollView>
        {lines.map(([label, value]) => (
          <Fragment key={label}>
            <WuiListItem>
              <Row>
                <WuiText text={label} textVariant="font-subheading-1" />
                <WuiText text={value} style={styles.value} />
              </Row>
            </WuiListItem>
            <Divider style={styles.divider} />
          </Fragment>
        ))}
        {Boolean(ePaymentId) && (
          <Banner containerStyle={styles.notice}>
            <WuiIcon.Simple src={SvgAssets.Info} size={20} />
            <WuiText text={t('paymentDetails.notice')} />
          </Banner>
        )}
      </ScrollView>
      {Boolean(ePaymentId) && (
        <View testID="payment-details-pdf-button" style={styles.foot}>
          <WuiButton
            text={t('paymentDetails.button.viewPDF')}
            isOnPressLoadingEnabled={receipt.loading}
            onPress={viewReceipt}
          />
        </View>
      )}
    </RootView>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    value: { flex: 1, textAlign: 'right', color: colors['color-text-secondary'] },
    divider: { marginLeft: getSpaceFromToken(spacing['space-100']) },
    notice: {
      margin: getSpaceFromToken(spacing['space-100']),
      alignItems: 'flex-start',
      backgroundColor: colors['color-background-fill-disabled'],
    },
    foot: { padding: getSpaceFromToken(spacing['space-100']) },
  }),
);
