import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Icon, TextInput } from '../../../components/base';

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
          <Pressable
            role="button"
            aria-label={t('accessibility.clearAddress')}
            onPress={() => onChangeText('')}
            style={styles.clear}
          >
            <Icon name="filled-x-circle" color="brandPrimary" />
          </Pressable>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  // A finger's width to press, which takes no more room than the glyph.
  clear: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
