import { AmwellModule } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Divider, RootView, SegmentedControl } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { FilterSection } from '#/components/partial/FilterSection';
import { SelectLanguage } from '#/components/partial/SelectLanguage';
import { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { getTelehealthProviderLanguageConfig } from '#/core/languages/languageConfig';
import { jump, useGoBack } from '#/core/routing';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';

const genderIndexMap = { Female: 1, Male: 2 };

const readLanguages = async () => [...(await AmwellModule.getSupportedLanguages())].sort();

/** Every choice applies at once; "Filter" only closes the screen. */
export const TelehealthProviderFilter = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const close = useGoBack();
  const { telehealthFilter, setTelehealthFilter, setTelehealthGender, setTelehealthLanguage } =
    useAvailabilitySearch();
  const { data: languages = [] } = useVendorRead(readLanguages);
  const { gender, language } = telehealthFilter;

  const clear = () => {
    setTelehealthFilter({ gender: null, language: null });
    close();
  };

  return (
    <>
      <RootView edges={['left', 'right']}>
        <FilterSection title={t('providerGender')}>
          <SegmentedControl<typeof gender>
            values={[
              { label: t('genderAny'), value: null },
              { label: t('genderFemale'), value: 'Female' },
              { label: t('genderMale'), value: 'Male' },
            ]}
            selectedIndex={gender ? genderIndexMap[gender] : 0}
            onValueChange={setTelehealthGender}
          />
        </FilterSection>
        <Divider marginVertical="gutter" />
        {languages.length > 0 && (
          <SelectLanguage
            languageConfig={getTelehealthProviderLanguageConfig(languages)}
            selectedLanguage={language}
            onPressLanguage={setTelehealthLanguage}
            onShowMore={languageConfig => jump('LanguageFilter', { languageConfig })}
          />
        )}
      </RootView>
      <BottomButtons
        primary={{ title: t('filter'), onPress: close }}
        secondary={{ title: t('clear'), variant: 'text', onPress: clear }}
      />
    </>
  );
};
