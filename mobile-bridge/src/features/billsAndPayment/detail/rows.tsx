import { useTheme, WuiListItem, WuiText } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../records/amounts';
import { Row, RowTexts } from '../rowParts';

export const BillSummaryListItem = ({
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

export const ProcedureListItem = ({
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

const styles = StyleSheet.create({ label: { flex: 6 }, value: { flex: 4, textAlign: 'right' } });
