import { BottomInset, WuiList } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { useOncePerFocus } from '../../../analytics';
import { BillingEmpty } from '../BillingEmpty';
import type { BillsScreenProps } from '../routes';
import { useBillingEvent } from '../useBillingEvent';
import { StatementListItem } from './StatementListItem';

export const StatementListScreen = ({ route }: BillsScreenProps<'StatementListScreen'>) => {
  const { t } = useTranslation('billsAndPayment');
  const { statements } = route.params;
  const recordEvent = useBillingEvent();
  useOncePerFocus(true, () => recordEvent('viewStatements', { noData: String(statements.length === 0) }));

  return (
    <WuiList
      data={statements}
      keyExtractor={({ statementId }) => String(statementId)}
      ListFooterComponent={BottomInset}
      renderItem={({ item }) => <StatementListItem {...item} />}
      dividerStyle="dividerOnlyleftMargin"
      ListEmptyComponent={
        <BillingEmpty
          title={t('statementList.emptyState.title')}
          description={t('statementList.emptyState.description')}
        />
      }
    />
  );
};
