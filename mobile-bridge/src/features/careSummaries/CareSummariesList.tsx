import { type ErrorLike, NetworkStatus } from '@apollo/client';
import { useLoadState, WuiListItem, WuiSpinner } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../analytics';
import { useApp } from '../../contract';
import { formatDate } from '../../formats';
import {
  LargeTitle,
  ListEmpty,
  MissingPartNotice,
  RecordList,
  RecordPage,
  RowsLoading,
  rowIcons,
} from '../../panels';
import { getCareSummariesListIcon, SvgAssets } from '../../pictures';

interface CareSummaryRow {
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

/** The shared list screen: encounters for Wren, letters for Kestrel. */
export const CareSummariesList = ({ result, rows, onEndReached }: CareSummariesListProps) => {
  const { t } = useTranslation('careSummaries');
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
        ListHeaderComponent={
          <>
            <LargeTitle />
            {result.error && <MissingPartNotice text={t('notLoaded')} />}
          </>
        }
        ListFooterComponent={
          onEndReached && (
            <View style={styles.footer}>
              {result.networkStatus === NetworkStatus.fetchMore && <WuiSpinner />}
            </View>
          )
        }
        ListEmptyComponent={
          <ListEmpty title={t('noCareSummaries')} iconWren={<SvgAssets.NoCareSummariesWren />} />
        }
      />
    </RecordPage>
  );
};

const styles = StyleSheet.create({
  // A change of height fires `onEndReached` again, so a spinner that came and went would retry a failed page forever.
  footer: { height: 72, justifyContent: 'center' },
});
