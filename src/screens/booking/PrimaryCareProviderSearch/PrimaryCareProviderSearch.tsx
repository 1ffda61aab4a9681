import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Icon, ListItem, RootView, Text, TextInput } from '#/components/base';
import { ClearButton } from '#/components/base/ClearButton';
import { spacing } from '#/components/theme';
import { usePrimaryCareProviderSearch } from './providerSearch.host';

/** Searches for a primary-care doctor by name. */
export const PrimaryCareProviderSearch = () => {
  const { t } = useTranslation('screen-BookAppointment-PrimaryCareProviderSearch');
  const { searchValue, setSearchValue, providers, loading, error } = usePrimaryCareProviderSearch();
  const found = loading ? undefined : providers;

  const clearButton = <ClearButton label={t('accessibility.clear')} onPress={() => setSearchValue('')} />;

  return (
    <RootView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
      <Text variant="title1" role="heading">
        {t('title')}
      </Text>
      <TextInput
        value={searchValue}
        onChangeText={setSearchValue}
        placeholder={t('searchPlaceholder')}
        aria-label={t('searchPlaceholder')}
        after={searchValue ? clearButton : <Icon name="search" color="objectOverlay" />}
        style={styles.field}
      />
      {error && <Text role="alert">{error.message}</Text>}
      {loading && <Text>Loading…</Text>}
      {found?.length === 0 && <Text>{t('noProvidersFound')}</Text>}
      {found?.map(({ id, name }) => (
        <ListItem key={id} style={styles.row}>
          <Text>{`${name.firstName} ${name.lastName}`}</Text>
        </ListItem>
      ))}
    </RootView>
  );
};

const styles = StyleSheet.create({
  field: { marginTop: 52, marginBottom: spacing.condensed },
  row: { marginVertical: spacing.base },
});
