/*
 * Offers virtual urgent care at the end of the centre list. A press has the terms read first, with
 * the button showing progress; the callback then closes the list and opens either the terms or the
 * providers.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button, Flex, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing/jump';
import { useVirtualCareTerms } from '#/core/telehealth/useVirtualCareTerms';

/** The list footer that opens virtual urgent care, replacing the list screen. */
export const VirtualCareFooter = () => {
  const { t } = useTranslation('screen-UrgentCareFacilities');
  const navigation = useNavigation();
  const { readTerms, isReading } = useVirtualCareTerms();

  const openVirtualCare = () =>
    readTerms(disclaimer => {
      // Must come before the jump: in the reverse order, going back would close the screen just
      // opened.
      navigation.goBack();
      // The terms screen gets its text as a parameter. Without any text it is skipped.
      if (disclaimer) jump('TelehealthTermsOfUse', { disclaimer });
      else jump('TelehealthProviders');
    });

  return (
    <Flex gap={4} style={styles.footer}>
      <Text variant="title3" role="heading" textAlign="center">
        {t('footer.title')}
      </Text>
      <Text color="textSecondary" textAlign="center">
        {t('footer.description')}
      </Text>
      <Button variant="tertiary" title={t('footer.cta')} isLoading={isReading} onPress={openVirtualCare} />
    </Flex>
  );
};

const styles = StyleSheet.create({
  footer: { marginTop: spacing.expanded, marginBottom: 40 * spacing.base },
});
