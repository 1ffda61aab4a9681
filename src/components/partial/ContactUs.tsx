import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button, Flex, Text } from '#/components/base';
import { type Spacing, spacing } from '#/components/theme';
import { settings } from '#/core/settings';
import { openMail } from './openMail';

interface ContactUsProps {
  marginVertical?: Spacing;
  title?: string;
  onPress?: () => void;
  /** The recipient; defaults to the support mailbox. */
  email?: string;
}

export const ContactUs = ({ marginVertical = 'expanded', title, onPress, email }: ContactUsProps) => {
  const { t } = useTranslation('partial-ContactUs');

  return (
    <Flex
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="center"
      marginVertical={marginVertical}
      marginHorizontal="standard"
    >
      <Text color="textSecondary" textAlign="center">
        {title || t('title')}
      </Text>
      <Button
        variant="text"
        onPress={onPress ?? (() => openMail(email || settings.supportMailbox))}
        style={styles.button}
      >
        {t('contactUsText')}
      </Button>
    </Flex>
  );
};

const styles = StyleSheet.create({ button: { marginHorizontal: spacing.condensed } });
