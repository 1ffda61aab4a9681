import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, Icon, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { jump } from '#/core/routing';

export const AppointmentsDashboardFaq = () => {
  const { t } = useTranslation('partial-appointmentDashboard');

  return (
    <View style={styles.card}>
      <Icon name="kh-orl-logo" size={LOGO} style={styles.halfLogo} />
      <Text variant="title3" role="heading">
        {t('faq.title')}
      </Text>
      <Text color="textSecondary" style={styles.besideLogo}>
        {t('faq.subTitle')}
      </Text>
      <Button title={t('faq.button')} onPress={() => jump('FaqStack')} style={styles.button} />
    </View>
  );
};

const LOGO = 150;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    gap: spacing.condensed,
    padding: spacing.standard,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.bridgeColorBorderSecondary,
  },
  halfLogo: { position: 'absolute', bottom: -10, right: -LOGO / 2 },
  besideLogo: { marginRight: LOGO / 2 },
  button: { alignSelf: 'flex-start', maxWidth: 140, marginTop: spacing.condensed },
});
