import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, Text } from '../../components/base';
import { colors, spacing } from '../../components/theme';
import { jump } from '../../core/routing';

/** What a route shows while its own screen isn't built. */
export const ComingLater = () => {
  const { t } = useTranslation('screen-ComingLater');
  const navigation = useNavigation();
  const { name } = useRoute();

  const leave = () => (navigation.canGoBack() ? navigation.goBack() : jump('Dashboard'));

  return (
    <SafeAreaView style={styles.screen}>
      <Text variant="title2" role="heading">
        {name}
      </Text>
      <Text color="textSecondary">{t('message')}</Text>
      <Button variant="secondary" onPress={leave}>
        {t('goBack')}
      </Button>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: spacing.standard,
    padding: spacing.gutter,
    backgroundColor: colors.backgroundPrimary,
  },
});
