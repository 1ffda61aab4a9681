import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ApolloProvider, configurationOf } from '../../client';
import { AppProvider, type IAppContext, useApp } from '../../contract';
import { ShimmerBlock } from '../../panels/ShimmerBlock';
import { getBillIcon } from '../../pictures';
import { getFormattedAmount, getTotalDueForAllOpenClaims } from './records/amounts';
import { useOpenClaims } from './records/billing.serviceLayer';
import { claimsOf } from './records/lists';

interface SectionProps {
  onPress: () => void;
  /** Loads, but shows nothing yet. */
  isHeld?: boolean;
  /** Called once it is known whether there is a balance. */
  onLoaded?: () => void;
  testID?: string;
}

const BillingReminderLoading = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View role="progressbar" aria-label="Loading" style={styles.section}>
      <ShimmerBlock width={100} height={20} />
      <View style={styles.box}>
        <View style={styles.row}>
          <ShimmerBlock width={24} height={24} />
          <View style={[styles.texts, styles.bars]}>
            <ShimmerBlock width="80%" height={20} />
            <ShimmerBlock width="80%" height={20} />
          </View>
        </View>
        <ShimmerBlock width="100%" height={40} />
      </View>
    </View>
  );
};

const BillingReminderSection = ({ onPress, isHeld, onLoaded, testID }: SectionProps) => {
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  const { appContext } = useApp();
  const result = useOpenClaims();
  const { loading, error } = result;
  const { claims, isComplete } = claimsOf(result, 'claimsOpen');
  const hasClaims = claims.length > 0;

  useEffect(() => {
    if (error && hasClaims) console.warn('Partial GraphQL error in openClaims', error.message);
  }, [error, hasClaims]);

  useEffect(() => {
    if (!loading) onLoaded?.();
  }, [loading, onLoaded]);

  if (isHeld) return null;
  if (loading) return <BillingReminderLoading />;
  if (!hasClaims) return null;
  return (
    <View testID={testID} style={styles.section}>
      <WuiText role="heading" text={t('billingReminder.sectionTitle')} textVariant="font-heading-3" />
      <View style={styles.box}>
        <View style={styles.row}>
          <WuiIcon.Simple src={getBillIcon(appContext)} size={24} />
          <View style={styles.texts}>
            <WuiText
              testID="billing-reminder-title"
              text={t(
                isComplete
                  ? 'billingReminder.youHaveOutstandingBill'
                  : 'billingReminder.youHaveOutstandingBills',
              )}
            />
            {isComplete && (
              <WuiText
                testID="billing-reminder-amount"
                text={getFormattedAmount(getTotalDueForAllOpenClaims(claims))}
                textVariant="font-heading-4"
              />
            )}
          </View>
        </View>
        <WuiButton text={t('billingReminder.viewBills')} buttonSize="medium" onPress={onPress} />
      </View>
    </View>
  );
};

/** The patient's balance, for a host to embed in its own screen. Renders nothing without an open bill. */
export const BillingReminder = ({ bridgeParams, ...rest }: SectionProps & { bridgeParams: IAppContext }) => (
  <AppProvider value={bridgeParams}>
    <ApolloProvider {...configurationOf(bridgeParams)}>
      <BillingReminderSection {...rest} />
    </ApolloProvider>
  </AppProvider>
);

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    section: {
      gap: getSpaceFromToken(spacing['space-80']),
      marginVertical: getSpaceFromToken(spacing['space-20']),
    },
    box: {
      gap: getSpaceFromToken(spacing['space-80']),
      padding: getSpaceFromToken(spacing['space-120']),
      borderWidth: 1,
      borderRadius: 12,
      borderColor: colors['color-border-secondary-default'],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: getSpaceFromToken(spacing['space-80']) },
    texts: { flex: 1 },
    bars: { gap: getSpaceFromToken(spacing['space-20']) },
  }),
);
