import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { formatPhone } from '#/components/forms/formatPhone';
import { spacing } from '#/components/theme';
import { useContactSupport } from '#/core/support/useContactSupport';

interface SupportDisclaimerProps {
  namespace: 'screen-SecureMessagingMessage' | 'screen-SecureMessagingComposer-Provider';
  /** Rendered above the disclaimer. */
  children?: ReactNode;
}

/** Whom to call instead of writing. */
export const SupportDisclaimer = ({ namespace, children }: SupportDisclaimerProps) => {
  const { t } = useTranslation(namespace);
  const { contactByName } = useContactSupport();
  const aftercarePhoneNumber = formatPhone(contactByName('orioleAftercare')?.phoneNumber);
  const callCenterPhoneNumber = formatPhone(contactByName('kestrelCallCenter')?.phoneNumber);

  return (
    <View style={styles.disclaimer}>
      {children}
      {Boolean(aftercarePhoneNumber && callCenterPhoneNumber) && (
        <Text variant="body2" color="textSecondary">
          {t('disclaimer.expandingService', { aftercarePhoneNumber, callCenterPhoneNumber })}
        </Text>
      )}
      <Text variant="body2" color="textSecondary">
        {t('disclaimer.notForEmergencies')}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ disclaimer: { gap: spacing.standard, marginTop: spacing.expanded } });
