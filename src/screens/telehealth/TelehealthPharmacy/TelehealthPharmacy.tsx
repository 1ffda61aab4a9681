import { useIsFocused } from '@react-navigation/native';
import { AmwellModule, pause } from '@wren/device';
import { useLoadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/base/Button';
import { ListItem } from '#/components/base/ListItem';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Text } from '#/components/base/Text';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing';
import { StepTitle, skipButton } from '#/screens/telehealth/steps/StepParts';
import { logPharmacy } from '#/screens/telehealth/steps/usePharmacyChoice';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';

const readPharmacy = async () => {
  const pharmacy = await AmwellModule.getConsumerPharmacy();
  if (!pharmacy) return null;
  logPharmacy(pharmacy);
  // Keeps the spinner from only flashing up.
  await pause(750);
  return pharmacy;
};

const goOn = () => jump('TelehealthCallbackNumber');

const PharmacyOnFile = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPharmacy');
  const result = useVendorRead(readPharmacy);
  const pharmacy = result.data;
  const { state, retry } = useLoadState(result, pharmacy);

  if (state === 'loading') return <ScreenSpinner />;
  return (
    <RootView edges={['left', 'right', 'bottom']}>
      <StepTitle title={t('title')} />
      {state === 'failed' && <ErrorMessage onPress={retry} />}
      {pharmacy && (
        <ListItem onPress={goOn}>
          <View style={styles.pharmacy}>
            <Text variant="body1Bold">{pharmacy.name}</Text>
            <Text color="textSecondary">{pharmacy.address.line1}</Text>
            <Text color="textSecondary">{`${pharmacy.address.city}, ${pharmacy.address.state} ${pharmacy.address.postalCode}`}</Text>
            <Text color="textSecondary">{pharmacy.formattedPhone}</Text>
          </View>
        </ListItem>
      )}
      <ListItem onPress={() => jump('TelehealthPharmacySearch')}>
        <Text variant="body1Bold">{t(pharmacy ? 'anotherPharmacy' : 'addPharmacy')}</Text>
      </ListItem>
      <View style={styles.skip}>
        <Button {...skipButton(t('skip'), goOn)} />
      </View>
    </RootView>
  );
};

export const TelehealthPharmacy = () => {
  useViewEvent(AnalyticEventName.AmwellViewPharmacy);
  // A later step may store another pharmacy, so the one on file is refetched on each focus.
  return useIsFocused() ? <PharmacyOnFile /> : null;
};

const styles = StyleSheet.create({
  pharmacy: { flexShrink: 1 },
  skip: { marginTop: 'auto', paddingTop: spacing.gutter },
});
