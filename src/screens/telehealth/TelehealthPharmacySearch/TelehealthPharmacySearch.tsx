import { type AmwellPharmacy, crashLog } from '@wren/device';
import { useIsLocked, useLoadState } from '@wren/mobile-ui';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ClearButton } from '#/components/base/ClearButton';
import { Icon } from '#/components/base/Icon';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { SegmentedControl } from '#/components/base/SegmentedControl';
import { Text } from '#/components/base/Text';
import { TextInput } from '#/components/base/TextInput';
import { FormFrame } from '#/components/forms/FormFrame';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { PharmacyListItem } from '#/components/partial/PharmacyListItem';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing/jump';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { usePharmacyChoice } from '#/screens/telehealth/steps/usePharmacyChoice';
import { usePharmacySearch } from './usePharmacySearch';

interface Filter {
  type: AmwellPharmacy['type'];
  text: string;
  isByName?: boolean;
}

const narrow = (pharmacies: AmwellPharmacy[], { type, text, isByName }: Filter) => {
  const matches = pharmacies.filter(
    pharmacy => pharmacy.type === type && pharmacy.name.toUpperCase().startsWith(text.toUpperCase()),
  );
  return isByName ? matches.sort((one, other) => (one.name < other.name ? -1 : 1)) : matches;
};

export const TelehealthPharmacySearch = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPharmacySearch');
  const { saveAndGoOn } = useNextStep('TelehealthCallbackNumber', t('toast.error'));
  const { storePharmacy, undo } = usePharmacyChoice();
  const [filter, setFilter] = useState<Filter>({ type: 'Retail', text: '' });
  const [chosen, setChosen] = useState<AmwellPharmacy>();
  const isLocked = useIsLocked();
  const result = usePharmacySearch();
  const { data: pharmacies = [], loading } = result;
  const { state, retry } = useLoadState(result, loading ? undefined : pharmacies);
  const shown = narrow(pharmacies, filter);
  const performFilteredSearch = (text: string) => setFilter({ type: filter.type, text });
  const handleToggle = (type: Filter['type']) =>
    setFilter({ type, text: '', isByName: type === 'MailOrder' });

  // The name typed for the last place would hide the next one's pharmacies.
  useEffect(() => {
    if (loading) setFilter(last => ({ ...last, text: '' }));
  }, [loading]);

  const handlePressPharmacy = (pharmacy: AmwellPharmacy) => {
    crashLog.log(
      `TelehealthPharmacySearch_handlePressPharmacy() - name=${pharmacy.name}, type=${pharmacy.type}`,
    );
    if (pharmacy.type === 'MailOrder') return jump('TelehealthPharmacyAddressConfirmation', { pharmacy });
    setChosen(pharmacy);
    return saveAndGoOn(() => storePharmacy(pharmacy), { undo });
  };

  if (state === 'loading') return <ScreenSpinner />;
  return (
    <FormFrame>
      <TextInput
        aria-label={t('search')}
        placeholder={t('search')}
        value={filter.text}
        onChangeText={performFilteredSearch}
        before={<Icon name="search" color="textPrimary" />}
        after={
          filter.text !== '' && (
            <ClearButton label={t('accessibility.clearSearch')} onPress={() => performFilteredSearch('')} />
          )
        }
      />
      <SegmentedControl<Filter['type']>
        values={[
          { label: t('switchRetail'), value: 'Retail' },
          { label: t('switchMailOrder'), value: 'MailOrder' },
        ]}
        selectedIndex={filter.type === 'Retail' ? 0 : 1}
        onValueChange={handleToggle}
        style={styles.switch}
      />
      {shown.map((pharmacy, at) => (
        <PharmacyListItem
          key={at}
          pharmacy={pharmacy}
          disabled={isLocked}
          isLoading={isLocked && pharmacy === chosen}
          onPressPharmacy={() => handlePressPharmacy(pharmacy)}
        />
      ))}
      {state === 'failed' && <ErrorMessage onPress={retry} />}
      {state !== 'failed' && shown.length === 0 && (
        <View style={styles.empty}>
          <Text variant="body1Bold">{t('noPharmacies')}</Text>
        </View>
      )}
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  switch: { marginVertical: spacing.standard },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
