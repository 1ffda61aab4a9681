import { WuiListItem } from '@wren/mobile-ui';
import { getFormattedAmount } from '../records/amounts';
import { chevron, longDate, Row, RowTexts } from '../rowParts';

export const PaymentHistoryListItem = ({
  amount,
  postDate,
  onPress,
}: {
  amount: number;
  postDate: string;
  onPress: () => void;
}) => (
  <WuiListItem onPress={onPress} rightIconProps={chevron}>
    <Row>
      <RowTexts title={longDate(postDate)} subtitle={getFormattedAmount(amount)} />
    </Row>
  </WuiListItem>
);
