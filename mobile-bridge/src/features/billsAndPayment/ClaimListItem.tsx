import { WuiListItem, WuiLozenge, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats, formatDate } from '../../formats';
import { getFormattedAmount } from './records/amounts';
import { billStatus } from './records/billStatus';
import { type Claim, isOpenClaim } from './records/types';
import { chevron, longDate, Row, RowTexts } from './rowParts';
import { useClaimTitle } from './useClaimTitle';

const VARIANTS = {
  paid: 'success',
  inCollections: 'critical',
  overdue: 'critical',
  dueNow: undefined,
  due: undefined,
} as const;

export const ClaimListItem = ({ claim, onClick }: { claim: Claim; onClick: () => void }) => {
  const { t } = useTranslation('billsAndPayment');
  const { title } = useClaimTitle(claim);
  // What is still due or, for a closed bill, what was paid. Payments are negative.
  const amount = isOpenClaim(claim)
    ? claim.amountDue
    : claim.totalPatientPaid && -Math.round(claim.totalPatientPaid * 100) / 100;

  const { status, dueDate } = billStatus(claim);
  const date = formatDate(dueDate ?? '', dateFormats.shortDate) ?? '';

  return (
    <WuiListItem onPress={onClick} rightIconProps={chevron}>
      <Row>
        <RowTexts title={title} subtitle={longDate(claim.serviceDate)} />
        <View style={styles.status}>
          {typeof amount === 'number' && (
            <WuiText text={getFormattedAmount(amount)} textVariant="font-subheading-1" />
          )}
          {status && (
            <WuiLozenge
              label={t(`claimListItem.lozenge.${status}`, { dueDate: date })}
              variant={VARIANTS[status]}
            />
          )}
        </View>
      </Row>
    </WuiListItem>
  );
};

const styles = StyleSheet.create({ status: { alignItems: 'flex-end', gap: 4 } });
