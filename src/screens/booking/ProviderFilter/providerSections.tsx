import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Icon, Picker, SegmentedControl } from '#/components/base';
import { FilterSection } from '#/components/partial/FilterSection';
import { SelectLanguage } from '#/components/partial/SelectLanguage';
import { getProviderLanguageConfig } from '#/core/languages/languageConfig';
import { jump } from '#/core/routing';
import { ProviderGender } from '#/core/schema/enumerations';
import { selectors } from '#/core/store/address';
import { useAvailabilitySearch } from '#/hooks';

const RADII = [1, 5, 10, 20, 50];

export const RadiusSection = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const { geoRadius, setGeoRadius } = useAvailabilitySearch();
  const title = t('distance', { address: useSelector(selectors.addressStreetCitySelector) });

  return (
    <FilterSection title={title}>
      <Picker
        title={title}
        accessibilityLabel={t('accessibility.changeRadius')}
        before={<Icon name="globe" />}
        options={RADII.map(miles => ({ label: t('withinMiles', { count: miles }), value: miles }))}
        defaultValue={geoRadius}
        onChange={({ value }) => setGeoRadius(value)}
      />
    </FilterSection>
  );
};

export const GenderSection = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const { variables, setGender } = useAvailabilitySearch();
  const segments = [
    { label: t('genderAny'), value: null },
    { label: t('genderFemale'), value: ProviderGender.FEMALE },
    { label: t('genderMale'), value: ProviderGender.MALE },
  ];

  return (
    <FilterSection title={t('providerGender')}>
      <SegmentedControl
        values={segments}
        selectedIndex={segments.findIndex(({ value }) => value === (variables.gender ?? null))}
        onValueChange={setGender}
      />
    </FilterSection>
  );
};

export const LanguageSection = () => {
  const { variables, setLanguage } = useAvailabilitySearch();

  return (
    <SelectLanguage
      languageConfig={getProviderLanguageConfig()}
      selectedLanguage={variables.language}
      onPressLanguage={setLanguage}
      onShowMore={languageConfig => jump('LanguageFilter', { languageConfig })}
    />
  );
};
