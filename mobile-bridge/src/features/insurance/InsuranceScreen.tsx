/*
 * Shows the patient's current policies, at most one for each of the three ranks. The screen
 * component fetches and traces the loading time, while the inner view filters the policies,
 * records the view event and renders. Both the raw and the filtered list matter: the filtered one
 * fills the rows, the raw one tells whether the patient has policies at all.
 */
import type { ErrorLike } from '@apollo/client';
import { getSpaceFromToken, loadState, useTheme, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useLoadingTrace } from '../../analytics';
import { withScrollAnimation } from '../../chrome';
import { LargeTitle, ListEmpty, ListLoading, MissingPartNotice, RecordList, RecordPage } from '../../panels';
import { SvgAssets } from '../../pictures';
import { InsuranceItem } from './InsuranceItem';
import type { Insurance } from './insurance.serviceLayer';
import { getFilteredInsurances } from './insuranceRules';
import { useInsurance } from './useInsurance';

const source = AnalyticSegmentSource.viewInsurances;

interface InsuranceViewProps {
  insurances: Insurance[];
  loading: boolean;
  error?: ErrorLike;
}

const InsuranceView = ({ insurances, loading, error }: InsuranceViewProps) => {
  const { t } = useTranslation('insurance');
  const { spacing } = useTheme().theme;
  const recordEvent = useAnalytics();
  // Cancelled policies are gone from here on, and of several with the same `sequenceNumber` the
  // one checked last remains. Five policies numbered 1, 1, 2, 3 and 4, none cancelled, leave
  // three.
  const shown = getFilteredInsurances(insurances);
  const insuranceCount = String(shown.length);
  const inactive = String(shown.filter(({ eligibilityStatus }) => eligibilityStatus === 'Ineligible').length);

  // Waits for loading to end, so that the counts aren't those of an empty placeholder list. It
  // depends on the counts rather than on `shown`, which is a new array on each render and would
  // make the effect run every time.
  useEffect(() => {
    if (!loading) recordEvent(AnalyticEventName.viewInsurances, { source, insuranceCount, inactive });
  }, [loading, insuranceCount, inactive, recordEvent]);

  // The description tests the unfiltered list, so it remains when filtering leaves no rows. An
  // error notice can stand above rows that did load.
  return (
    <RecordPage
      state={loadState({ data: insurances, loading, error }, shown)}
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
            {error && <MissingPartNotice text={t('notLoaded')} />}
            {insurances.length > 0 && (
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
};

/**
 * Until data arrives the view is given an empty list, so `loading` and `error` are what tell "not
 * loaded" from "no insurance".
 */
export const InsuranceScreen = withScrollAnimation(() => {
  const { data, loading, error } = useInsurance();
  useLoadingTrace('insurance_screen_loading', loading);
  return <InsuranceView insurances={data ?? []} loading={loading} error={error} />;
});
