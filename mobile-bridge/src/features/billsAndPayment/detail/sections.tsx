import { useTheme, WuiListItem, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type BillSummary, getFormattedAmount } from '../records/amounts';
import { Row, RowTexts } from '../rowParts';
import { Section } from '../Section';

/** Charges up to this amount only report a measure to the insurer. */
const NOMINAL_CHARGE = 1;

const BillSummaryListItem = ({
  title,
  subtitle,
  value,
}: {
  title: string;
  subtitle?: string | null;
  value: string;
}) => {
  const color = useTheme().theme.colors['color-text-secondary'];
  return (
    <WuiListItem>
      <Row>
        <View style={styles.label}>
          <WuiText text={title} />
          {subtitle ? <WuiText text={subtitle} textVariant="font-body-2" style={{ color }} /> : null}
        </View>
        <WuiText text={value} textVariant="font-subheading-1" style={styles.value} />
      </Row>
    </WuiListItem>
  );
};

interface SummarySectionProps {
  summary: BillSummary;
  insurer?: string | null;
  providerName: string;
}

export const SummarySection = ({ summary, insurer, providerName }: SummarySectionProps) => {
  const { t } = useTranslation('billsAndPayment');
  return (
    <Section heading={t('billDetails.billSummary')}>
      <BillSummaryListItem
        title={t('billDetails.originalCost')}
        value={getFormattedAmount(summary.totalChargeLevelAmount)}
      />
      <BillSummaryListItem
        title={t('billDetails.insuranceAdjustment')}
        subtitle={insurer}
        value={getFormattedAmount(summary.primaryInsuranceAdjustment)}
      />
      <BillSummaryListItem
        title={t('billDetails.insurancePaid')}
        value={getFormattedAmount(summary.primaryInsurancePaid)}
      />
      <BillSummaryListItem title={t('billDetails.youPaid')} value={getFormattedAmount(summary.patientPaid)} />
      <BillSummaryListItem title={t('billDetails.billingProvider')} value={providerName} />
    </Section>
  );
};

const ProcedureListItem = ({
  procedureName,
  amount,
  date,
}: {
  procedureName: string;
  amount: number;
  date: string;
}) => (
  <WuiListItem>
    <Row>
      <RowTexts title={procedureName} subtitle={date} />
      <WuiText text={getFormattedAmount(amount)} textVariant="font-subheading-1" />
    </Row>
  </WuiListItem>
);

interface ServicesSectionProps {
  procedures?: { procedureCategory: string | null; chargeAmount: number | null }[] | null;
  date: string;
}

export const ServicesSection = ({ procedures, date }: ServicesSectionProps) => {
  const { t } = useTranslation('billsAndPayment');
  const charged = procedures?.filter(({ chargeAmount }) => (chargeAmount ?? 0) > NOMINAL_CHARGE);
  if (!charged?.length) return null;
  return (
    <Section heading={t('billDetails.servicesRendered')}>
      {charged.map(({ procedureCategory, chargeAmount }, at) => (
        <ProcedureListItem
          key={at}
          procedureName={procedureCategory ?? ''}
          amount={chargeAmount ?? 0}
          date={date}
        />
      ))}
    </Section>
  );
};

const styles = StyleSheet.create({ label: { flex: 6 }, value: { flex: 4, textAlign: 'right' } });
