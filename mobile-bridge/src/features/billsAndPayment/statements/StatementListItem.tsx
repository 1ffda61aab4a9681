import { useTheme, WuiListItem, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { getFormattedAmount } from '../records/amounts';
import { useStatementPdf } from '../records/documents';
import type { PatientStatement } from '../records/types';
import { longDate, Row, RowTexts } from '../rowParts';
import { useBillingEvent } from '../useBillingEvent';

export const StatementListItem = ({ statementId, statementDate, totalAmountDue }: PatientStatement) => {
  const { t } = useTranslation('billsAndPayment');
  const color = useTheme().theme.colors['color-text-link-default'];
  const recordEvent = useBillingEvent();
  const { open, loading } = useStatementPdf(statementId, statementDate);

  const viewPdf = () => {
    recordEvent('clickStatementPdf');
    void open();
  };

  return (
    <WuiListItem>
      <Row>
        <RowTexts
          title={longDate(statementDate)}
          subtitle={totalAmountDue === null ? '' : getFormattedAmount(totalAmountDue)}
        />
        {loading ? (
          <ActivityIndicator testID="statement-pdf-loading" aria-label="Loading" color={color} />
        ) : (
          <Pressable role="button" onPress={viewPdf} style={styles.link}>
            <WuiText
              text={t('statementListItem.button.viewPDF')}
              textVariant="font-subheading-1"
              style={{ color }}
            />
          </Pressable>
        )}
      </Row>
    </WuiListItem>
  );
};

const styles = StyleSheet.create({ link: { minHeight: 44, justifyContent: 'center' } });
