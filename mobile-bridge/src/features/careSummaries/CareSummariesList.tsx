import { type ErrorLike, NetworkStatus } from '@apollo/client';
import { getSpaceFromToken, useLoadState, useTheme, WuiListItem, WuiSpinner } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../analytics';
import { useApp } from '../../contract';
import { formatDate } from '../../formats';
import { ListEmpty, RecordList, RecordPage, RowsLoading, rowIcons } from '../../panels';
import { getCareSummariesListIcon, SvgAssets } from '../../pictures';

export interface CareSummaryRow {
  id: number;
  date: string | null;
  providerName?: string | null;
  onPress: () => void;
}

interface CareSummariesListProps {
  result: {
    data?: object;
    loading: boolean;
    error?: ErrorLike;
    networkStatus: NetworkStatus;
    refetch: () => unknown;
  };
  rows: CareSummaryRow[];
  onEndReached?: () => void;
}

const CareSummariesListItem = ({ date, providerName, onPress }: CareSummaryRow) => (
  <WuiListItem
    title={formatDate(date ?? '', 'MMM dd, yyyy') ?? ''}
    subtitle={providerName ?? ''}
    {...rowIcons(getCareSummariesListIcon(useApp().appContext))}
    onPress={onPress}
  />
);

/** The page that Wren fills with encounters and Kestrel with letters. */
export const CareSummariesList = ({ result, rows, onEndReached }: CareSummariesListProps) => {
  const { t } = useTranslation('careSummaries');
  const { spacing } = useTheme().theme;
  const recordEvent = useAnalytics();
  const { state, retry, isRetrying } = useLoadState(result, rows);

  useOncePerFocus(result.networkStatus === NetworkStatus.ready, () =>
    recordEvent(AnalyticEventName.viewCareSummaries, {
      source: AnalyticSegmentSource.N_A,
      noData: String(rows.length === 0),
    }),
  );

  return (
    <RecordPage
      state={state}
      error={result.error}
      source={AnalyticSegmentSource.viewCareSummaries}
      loadingView={<RowsLoading testID="care-summaries-loading" />}
    >
      <RecordList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CareSummariesListItem {...item} />}
        refreshing={isRetrying}
        onRefresh={retry}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        ListFooterComponent={
          result.networkStatus === NetworkStatus.fetchMore ? (
            <WuiSpinner containerStyle={{ padding: getSpaceFromToken(spacing['space-100']) }} />
          ) : null
        }
        ListEmptyComponent={
          <ListEmpty title={t('noCareSummaries')} iconWren={<SvgAssets.NoCareSummariesWren />} />
        }
      />
    </RecordPage>
  );
};
