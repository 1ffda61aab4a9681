import { clipboard, links, mail } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Button, Icon, RootView, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { settings } from '#/core/settings';
import { selectors } from '#/core/store/auth';
import { errorToast, useToasts } from '#/core/toasts';

const { supportMailbox } = settings;
const { practicePortal } = settings.pages;

/** Blocks a patient whose record can't be loaded, and shows how to contact support. */
export const OnboardingError = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingError');
  const { showToast } = useToasts();
  const email = useSelector(selectors.emailSelector);

  const contactSupportPressed = async () => {
    if (await links.canOpen(`mailto:${supportMailbox}`)) {
      const letter = { to: supportMailbox, subject: t('emailSubject'), body: t('emailBody', { email }) };
      await mail.write(letter, {
        title: t('composeTitle'),
        message: t('composeMessage'),
        cancel: t('composeCancel'),
      });
    } else {
      await clipboard.copy(supportMailbox);
      showToast({ content: t('emailAddressCopied'), icon: 'check', type: 'default' });
    }
  };

  const openAthenaPortal = async () => {
    if (await links.canOpen(practicePortal)) await links.open(practicePortal);
    else showToast(errorToast(t('unableToOpenLink')));
  };

  return (
    <RootView>
      <Icon name="alert-circle" size={32} color="brandPrimary" style={styles.icon} />
      <Text variant="title3" role="heading">
        {t('title')}
      </Text>
      <Text style={styles.paragraph}>{t('descriptionLine1')}</Text>
      <Text>
        <Text color="brandPrimary" textDecoration="underline" role="link" onPress={contactSupportPressed}>
          {supportMailbox}
        </Text>
        {t('descriptionLine2')}
      </Text>
      <Text style={styles.paragraph}>{t('descriptionLine3')}</Text>
      <Button variant="tertiary" title={t('actionLabel')} onPress={openAthenaPortal} style={styles.portal} />
    </RootView>
  );
};

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: spacing.standard },
  paragraph: { marginTop: spacing.standard },
  portal: { marginTop: spacing.gutter },
});
