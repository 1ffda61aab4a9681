import { getSpaceFromToken, themedStyles, useTheme, WuiTabs } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { useVisitsFeatureData } from '../useVisitsFeatureData';
import { VisitsList } from './VisitsList';

/** The patient's upcoming and past visits. */
export const VisitsView = ({
  analyticSegmentSource = AnalyticSegmentSource.myVisits,
}: {
  analyticSegmentSource?: AnalyticSegmentSource;
}) => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const { appointmentsTimeFrame } = useVisitsFeatureData();
  const recordEvent = useAnalytics();

  useEffect(() => {
    recordEvent(AnalyticEventName.myVisitsViewVisits, { source: analyticSegmentSource });
  }, [recordEvent, analyticSegmentSource]);

  return (
    <View style={styles.screen}>
      <WuiTabs
        leftTabTitle={t('upcoming_capitalized')}
        rightTabTitle={t('past_capitalized')}
        leftTabContent={<VisitsList key="upcoming" type="upcoming" />}
        rightTabContent={<VisitsList key="past" type="past" />}
        initialTab={appointmentsTimeFrame === 'past' ? 'right' : 'left'}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ screen: { flex: 1, paddingTop: getSpaceFromToken(spacing['space-40']) } }),
);
