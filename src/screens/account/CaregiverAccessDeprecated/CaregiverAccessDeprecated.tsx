import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Button, Icon, RootView, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { settings } from '#/core/settings';
import { openLink } from '#/core/support/openLink';
import { PageTitle } from '#/screens/account/pageParts';

export const CaregiverAccessDeprecated = () => {
  const { t } = useTranslation('screen-CaregiverAccessDeprecated');
  const navigation = useNavigation();

  const replaceWithFaq = () => navigation.getParent()?.dispatch(StackActions.replace('FaqStack'));

  return (
    <RootView>
      <PageTitle>{t('title')}</PageTitle>
      <Text color="textSecondary">{t('subtitle')}</Text>
      <Button
        title={t('openPortal')}
        onPress={() => openLink(settings.pages.practicePortal)}
        style={styles.button}
      />
      <Pressable role="link" onPress={replaceWithFaq} style={styles.link}>
        <Text color="brandPrimary" textDecoration="underline">
          {t('caregiverFaq')}
        </Text>
        <Icon name="chevron-right" size={12} color="brandPrimary" />
      </Pressable>
    </RootView>
  );
};

const styles = StyleSheet.create({
  button: { marginVertical: spacing.gutter },
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.condensed,
  },
});
