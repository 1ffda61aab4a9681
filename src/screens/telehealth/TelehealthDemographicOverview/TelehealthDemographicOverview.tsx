import { type AmwellConsumer, AmwellModule, pause } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { formatISODateTimeString } from '#/core/dates/formatISODateTimeString';
import { dateFromEpoch } from '#/core/dates/moments';
import { jump } from '#/core/routing';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useTellFailure } from '#/screens/telehealth/steps/useTellFailure';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { PrivacyConsent } from './PrivacyConsent';
import { sendConsents } from './sendConsents';

const readConsumer = async () => {
  const consumer = await AmwellModule.getConsumer();
  // Keeps the spinner from only flashing up.
  await pause(250);
  return consumer;
};

const birthDateOf = ({ birthDate = '' }: AmwellConsumer) =>
  /^-?\d{1,15}$/.test(birthDate)
    ? formatISODateTimeString(dateFromEpoch(Number(birthDate) / 1000), 'M/d/yyyy')
    : '';

const addressOf = ({ address }: AmwellConsumer) =>
  address && [address.line1, address.city, address.state].join(', ');

const Cell = ({ label, value }: { label: string; value?: string }) => (
  <View accessible role="group" aria-label={`${label}: ${value ?? ''}`} style={styles.cell}>
    <Text variant="body2" color="textSecondary">
      {label}
    </Text>
    <Text>{value}</Text>
  </View>
);

export const TelehealthDemographicOverview = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthDemographicOverview');
  const { data: consumer, loading, error } = useVendorRead(readConsumer);
  useTellFailure(error, t('toast.fetchError'));
  const [hasConsented, setHasConsented] = useState(false);
  useViewEvent(AnalyticEventName.AmwellViewConfirmInformation);

  const goOn = () => {
    sendConsents();
    jump('TelehealthMedicalConditions');
  };

  if (loading) return <ScreenSpinner />;
  return (
    <>
      <RootView>
        <StepTitle title={t('title')} />
        <View style={styles.row}>
          <Cell label={t('label.firstName')} value={consumer?.firstName} />
          <Cell label={t('label.lastName')} value={consumer?.lastName} />
        </View>
        <View style={styles.row}>
          <Cell label={t('label.dateOfBirth')} value={consumer && birthDateOf(consumer)} />
          <Cell label={t('label.gender')} value={consumer?.gender} />
        </View>
        <View style={styles.row}>
          <Cell label={t('label.address')} value={consumer && addressOf(consumer)} />
        </View>
        <PrivacyConsent isChecked={hasConsented} onToggle={() => setHasConsented(!hasConsented)} />
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{ title: t('continue'), isDisabled: !hasConsented, onPress: goOn }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.standard, marginBottom: spacing.gutter },
  cell: { flex: 1, gap: spacing.base },
});
