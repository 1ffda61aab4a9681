import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Icon, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { jump } from '#/core/routing';
import { useCareAddress } from './useCareAddress';

const LONGEST_NAME = 18;

/** Shows the care-search address and lets the patient change it. */
export const AddressChip = () => {
  const { t } = useTranslation('screen-Dashboard');
  const address = useCareAddress().name.slice(0, LONGEST_NAME) || t('noAddressSet');

  return (
    <Pressable
      role="button"
      aria-label={t('accessibility.setLocation', { address })}
      onPress={() => jump('SetAddress', { navigationFrom: 'Dashboard_Header' })}
      style={styles.chip}
    >
      <Text variant="body1Bold" numberOfLines={1}>
        {address}
      </Text>
      <Icon name="chevron-down" size={16} color="brandPrimary" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.condensed,
    paddingHorizontal: spacing.standard,
    borderRadius: 8,
    backgroundColor: colors.brandPrimaryLight,
  },
});
