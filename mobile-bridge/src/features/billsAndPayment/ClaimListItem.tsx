import { WuiListItem, WuiLozenge, WuiText } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats, formatDate, isPast } from '../../formats';
import { amountDueOf, getFormattedAmount } from './records/amounts';
import { type Claim, isOpenClaim } from './records/types';
import { chevron, longDate, Row, RowTexts } from './rowParts';
import { useClaimTitle } from './useClaimTitle';

export const ClaimListItem = ({ claim, onClick }: { claim: Claim; onClick: () => void }) => {
  const { t } = useTranslation('billsAndPayment');
  const { title } = useClaimTitle(claim);
  const amount = isOpenClaim(claim)
    ? amountDueOf(claim)
    : -Math.round((claim.totalPatientPaid ?? 0) * 100) / 100;

  const chip = (): ComponentProps<typeof WuiLozenge> => {
    if (!isOpenClaim(claim)) return { label: t('claimListItem.lozenge.paid'), variant: 'success' };
    if (claim.isInCollection) return { label: t('claimListItem.lozenge.inCollections'), variant: 'critical' };
    if (!claim.dueDate) return { label: t('claimListItem.lozenge.dueNow') };
    if (isPast(claim.dueDate)) return { label: t('claimListItem.lozenge.overdue'), variant: 'critical' };
    return {
      label: t('claimListItem.lozenge.due', {
        dueDate: formatDate(claim.dueDate, dateFormats.shortDate) ?? '',
      }),
    };
  };

  return (
    <WuiListItem onPress={onClick} rightIconProps={chevron}>
      <Row>
        <RowTexts title={title} subtitle={longDate(claim.serviceDate)} />
        <View style={styles.status}>
          <WuiText text={getFormattedAmount(amount)} textVariant="font-subheading-1" />
          <WuiLozenge {...chip()} />
        </View>
      </Row>
    </WuiListItem>
  );
};

const styles = StyleSheet.create({ status: { alignItems: 'flex-end', gap: 4 } });
