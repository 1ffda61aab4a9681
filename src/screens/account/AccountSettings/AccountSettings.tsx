import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RootView, Text } from '../../../components/base';
import { colors, spacing } from '../../../components/theme';
import { selectors } from '../../../core/store/auth';
import { BiometricSwitch } from './BiometricSwitch';

export const AccountSettings = () => {
  const { t } = useTranslation('screen-AccountSettings');
  const { t: tList } = useTranslation('partial-AccountSettingsList');
  const email = useSelector(selectors.emailSelector);

  return (
    <RootView>
      <Text variant="title1" role="heading">
        {t('title')}
      </Text>
      <View style={styles.row}>
        <Text>{tList('accountSettings.email')}</Text>
        <Text color="textSecondary" numberOfLines={1} style={styles.value}>
          {email}
        </Text>
      </View>
      <BiometricSwitch />
    </RootView>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.standard,
    paddingVertical: spacing.standard,
    borderBottomWidth: 1,
    borderColor: colors.objectSubtle,
  },
  value: { flexShrink: 1 },
});
