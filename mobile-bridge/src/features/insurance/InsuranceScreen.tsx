import { getSpaceFromToken, loadState, useTheme, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { withScrollAnimation } from '../../chrome';
import { useAppActions } from '../../contract';
import { LargeTitle, ListEmpty, ListLoading, RecordList, RecordPage } from '../../panels';
import { SvgAssets } from '../../pictures';
import { InsuranceItem } from './InsuranceItem';
import { getFilteredInsurances } from './insuranceRules';
import { useInsurance } from './useInsurance';

const TRACE = 'insurance_screen_loading';
const source = AnalyticSegmentSource.viewInsurances;

export const InsuranceScreen = withScrollAnimation(() => {
  const { t } = useTranslation('insurance');
  const { spacing } = useTheme().theme;
  const { startManualTracking, stopManualTracking } = useAppActions();
  const recordEvent = useAnalytics();
  const { data, loading, error } = useInsurance();
  const shown = getFilteredInsurances(data ?? []);
  const insuranceCount = String(shown.length);
  const inactive = String(shown.filter(({ eligibilityStatus }) => eligibilityStatus === 'Ineligible').length);

  useEffect(() => {
    if (!loading) return;
    startManualTracking(TRACE);
    return () => stopManualTracking(TRACE);
  }, [loading, startManualTracking, stopManualTracking]);

  useEffect(() => {
    if (!loading) recordEvent(AnalyticEventName.viewInsurances, { source, insuranceCount, inactive });
  }, [loading, insuranceCount, inactive, recordEvent]);

  return (
    <RecordPage
      state={loadState({ data, loading, error }, data)}
      error={error}
      source={source}
      loadingView={
        <View testID="insurances-loading">
          <ListLoading />
        </View>
      }
    >
      <RecordList
        data={shown}
        keyExtractor={({ insuranceId }) => String(insuranceId)}
        renderItem={({ item }) => <InsuranceItem insurance={item} />}
        divider={false}
        // It has no focusable children, so it needs this to be scrollable by keyboard.
        tabIndex={0}
        ListHeaderComponent={
          <>
            <LargeTitle />
            {Boolean(data?.length) && (
              <WuiText
                text={t('desc')}
                style={{
                  marginTop: getSpaceFromToken(spacing['space-40']),
                  marginHorizontal: getSpaceFromToken(spacing['space-100']),
                }}
              />
            )}
          </>
        }
        ListEmptyComponent={
          <ListEmpty
            title={t('noInsurance')}
            content={t('noInsuranceDesc')}
            iconWren={<SvgAssets.NoDocumentsWren />}
          />
        }
      />
    </RecordPage>
  );
});
