import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from './records/amounts';

export const TotalDue = ({ amount, numOutstanding }: { amount: number; numOutstanding?: number }) => {
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.block}>
      <WuiText text={t('totalDue.youOwe')} textVariant="font-body-2" style={styles.label} />
      <WuiText text={getFormattedAmount(amount)} testID="total-due" style={styles.amount} />
      {numOutstanding !== undefined && (
        <WuiText
          text={
            numOutstanding > 0
              ? t('totalDue.numOustanding', { count: numOutstanding })
              : t('totalDue.noUnpaidBills')
          }
        />
      )}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    block: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      marginBottom: getSpaceFromToken(spacing['space-120']),
    },
    label: { fontWeight: '600' },
    amount: { fontSize: 40, lineHeight: 48, fontWeight: '700' },
  }),
);
