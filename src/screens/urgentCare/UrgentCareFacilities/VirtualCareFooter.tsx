import { useNavigation } from '@react-navigation/native';
import { AmwellModule, crashLog, resumeSigningIn } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button, Flex, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { beginOpening } from '#/core/routing/beginOpening';
import { jump } from '#/core/routing/jump';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/** The list footer that opens virtual urgent care, replacing the list screen. */
export const VirtualCareFooter = () => {
  const { t } = useTranslation('screen-UrgentCareFacilities');
  const navigation = useNavigation();
  const { showFailure, hideFailure } = useFailureToast('virtualCare');
  const [isOpening, setOpening] = useState(false);

  const openVirtualCare = async () => {
    resumeSigningIn();
    hideFailure();
    const isAwaited = beginOpening();
    setOpening(true);
    try {
      const disclaimer = await AmwellModule.getOutstandingDisclaimer();
      if (!isAwaited()) return;
      navigation.goBack();
      if (disclaimer) jump('TelehealthTermsOfUse', { disclaimer });
      else jump('TelehealthProviders');
    } catch (error) {
      crashLog.recordError(error);
      if (isAwaited()) showFailure(t('toastError'));
    } finally {
      setOpening(false);
    }
  };

  return (
    <Flex gap={4} style={styles.footer}>
      <Text variant="title3" role="heading" textAlign="center">
        {t('footer.title')}
      </Text>
      <Text color="textSecondary" textAlign="center">
        {t('footer.description')}
      </Text>
      <Button variant="tertiary" title={t('footer.cta')} isLoading={isOpening} onPress={openVirtualCare} />
    </Flex>
  );
};

const styles = StyleSheet.create({
  footer: { marginTop: spacing.expanded, marginBottom: 40 * spacing.base },
});
