import { Features } from '@wren/mobile-bridge';
import { useLoadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider, RootView, Spinner, Text } from '#/components/base';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { ProfileCard } from '#/components/partial/ProfileCard';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { openFeature, useNavigateToBridgeVisits } from '#/hooks/bridge';
import { useRecordSwitches } from './useRecordSwitches';

const reportPress = pressReporter(AnalyticsUserFlow.MY_HEALTH, AnalyticsSource.MY_HEALTH);

const ROWS = [
  {
    text: 'testResultsShared',
    icon: 'clipboard',
    feature: Features.TestResults,
    needs: RemoteConfigKeys.TEST_RESULTS,
    recordedAs: 'Shared-Results',
  },
  {
    text: 'medications',
    icon: 'pill-bottle',
    feature: Features.Medications,
    needs: RemoteConfigKeys.MEDICATION,
    recordedAs: 'Medications',
  },
  { text: 'myVisits', icon: 'calendar-stroke', feature: Features.Visits },
  {
    text: 'careSummaries',
    icon: 'file-plus',
    feature: Features.CareSummaries,
    needs: RemoteConfigKeys.CARE_SUMMARIES,
    recordedAs: 'CareSummaries',
  },
  {
    text: 'documents',
    icon: 'file-text',
    feature: Features.Documents,
    needs: RemoteConfigKeys.DOCUMENTS,
    recordedAs: 'Shared-Documents',
  },
  {
    text: 'immunizations',
    icon: 'vaccine',
    feature: Features.Immunization,
    needs: RemoteConfigKeys.IMMUNIZATION,
    recordedAs: 'Immunizations',
  },
] as const;

export const HealthRecord = () => {
  const { t } = useTranslation('screen-MyHealth-MyHealthHome');
  const enabled = useRecordSwitches();
  const openVisits = useNavigateToBridgeVisits();
  const query = usePatientDemographics();
  const { state, retry } = useLoadState(query, query.data, { errorHidesContent: true });

  const open = (row: (typeof ROWS)[number]) => {
    if (!('recordedAs' in row)) return openVisits('upcoming');
    reportPress(row.recordedAs);
    return openFeature(row.feature);
  };

  const isOffered = (row: (typeof ROWS)[number]) => {
    if (row.feature === Features.Medications && !query.data?.patient?.demographics) return false;
    return !('needs' in row) || !enabled || enabled.includes(row.needs);
  };

  const content = () => {
    if (state === 'loading') return <Spinner style={styles.spinner} />;
    if (state === 'failed') {
      return (
        <ErrorMessage
          title={t('error.title')}
          subtitle={t('error.subtitle')}
          buttonLabel={t('error.cta')}
          onPress={retry}
        />
      );
    }
    return ROWS.filter(isOffered).map(row => (
      <View key={row.text}>
        <ProfileCard
          icon={row.icon}
          title={t(`option.${row.text}.title`)}
          isHeld={'needs' in row && !enabled}
          onPress={() => open(row)}
        />
        <Divider />
      </View>
    ));
  };

  return (
    <RootView>
      <Text variant="title1" role="heading">
        {t('title')}
      </Text>
      {content()}
    </RootView>
  );
};

const styles = StyleSheet.create({ spinner: { flexGrow: 1, alignSelf: 'center', justifyContent: 'center' } });
