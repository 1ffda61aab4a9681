import { useTranslation } from 'react-i18next';
import { ClearButton, Icon, TextInput } from '#/components/base';

interface AddressFieldProps {
  value: string;
  onChangeText: (text: string) => void;
}

export const AddressField = ({ value, onChangeText }: AddressFieldProps) => {
  const { t } = useTranslation('screen-SetAddress');
  const hint = t('enterAddressPlaceholder');

  return (
    <TextInput
      value={value}
      onChangeText={onChangeText}
      placeholder={hint}
      aria-label={hint}
      returnKeyType="search"
      autoComplete="street-address"
      textContentType="addressCityAndState"
      before={<Icon name="location-mark" color="brandPrimary" />}
      after={
        value !== '' && (
          <ClearButton label={t('accessibility.clearAddress')} onPress={() => onChangeText('')} />
        )
      }
    />
  );
};
