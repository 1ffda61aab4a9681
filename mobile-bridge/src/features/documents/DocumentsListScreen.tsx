import { NetworkStatus } from '@apollo/client';
import { getSpaceFromToken, useLoadState, useTheme, WuiFlexBox } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../analytics';
import { withScrollAnimation } from '../../chrome';
import { hasBody } from '../../documents/letters';
import { LargeTitle, ListEmpty, MissingPartNotice, RecordList, RecordPage, RowsLoading } from '../../panels';
import { SvgAssets } from '../../pictures';
import { DocumentListItem } from './DocumentListItem';
import { useDocuments } from './documents.serviceLayer';
import { RequestProviderNoteView } from './RequestProviderNoteView';
import { useProviderNoteOffer } from './useProviderNoteOffer';

export const DocumentsListScreen = withScrollAnimation(() => {
  const { t } = useTranslation('documents');
  const { spacing } = useTheme().theme;
  const recordEvent = useAnalytics();
  const result = useDocuments();
  const providerNote = useProviderNoteOffer();
  const letters = result.data?.patient?.documents?.items?.filter(hasBody).reverse() ?? [];
  const { state, retry, isRetrying } = useLoadState(result, letters);

  useOncePerFocus(result.networkStatus === NetworkStatus.ready, () =>
    recordEvent(AnalyticEventName.viewDocuments, {
      noData: String(letters.length === 0),
      source: AnalyticSegmentSource.myHealth,
    }),
  );

  return (
    <RecordPage
      state={providerNote.loading ? 'loading' : state}
      error={result.error}
      source={AnalyticSegmentSource.viewDocuments}
      loadingView={<RowsLoading testID="documents-loading" />}
      errorView={
        <View
          role="alert"
          style={{
            marginTop: getSpaceFromToken(spacing['space-640']),
            marginHorizontal: getSpaceFromToken(spacing['space-100']),
          }}
        >
          <WuiFlexBox.ErrorMessage title={t('errorTitle')} subTitle={t('errorDescription')} />
        </View>
      }
    >
      <RecordList
        data={letters}
        keyExtractor={({ letterId }) => String(letterId)}
        renderItem={({ item }) => <DocumentListItem letter={item} />}
        {...(letters.length > 0 && { refreshing: isRetrying, onRefresh: retry })}
        ListHeaderComponent={
          <>
            <LargeTitle />
            {result.error && <MissingPartNotice text={t('notLoaded')} />}
            {providerNote.isOffered && <RequestProviderNoteView />}
          </>
        }
        ListEmptyComponent={
          <ListEmpty
            title={t('noDocuments')}
            content={t('noDocumentsDescription')}
            iconWren={<SvgAssets.NoDocumentsWren />}
            topMargin={providerNote.isOffered ? spacing['space-80'] : undefined}
          />
        }
      />
    </RecordPage>
  );
});
