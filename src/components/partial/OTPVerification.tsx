import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ErrorText, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { settings } from '#/core/settings';
import { OTPComponent } from './OTPComponent';
import { openMail } from './openMail';

interface OTPVerificationProps {
  /** Resolves with whether the code is accepted. */
  onSubmit: (code: string) => Promise<boolean>;
  onResendClick?: () => void;
}

const MAX_ATTEMPTS = 5;

/** One-time code entry. Shows the support contact after five wrong codes. */
export const OTPVerification = ({ onSubmit, onResendClick }: OTPVerificationProps) => {
  const { t } = useTranslation('partial-OTPVerification');
  const [failures, setFailures] = useState(0);
  const mailbox = settings.supportMailbox.toLowerCase();

  const submit = async (code: string) => {
    const isAccepted = await onSubmit(code);
    setFailures(count => (isAccepted ? 0 : count + 1));
  };

  const error = failures > 0 && (
    <ErrorText style={styles.error}>
      {failures < MAX_ATTEMPTS ? t('incorrectError') : `${t('retryExceedError')} `}
      {failures >= MAX_ATTEMPTS && (
        <Text variant="body2" color="brandPrimary" role="link" onPress={() => openMail(mailbox)}>
          {mailbox}
        </Text>
      )}
    </ErrorText>
  );

  return (
    <OTPComponent
      headerTitle={t('title')}
      subTitle={t('subTitle')}
      description={t('description')}
      resendTitle={t('resendTitle')}
      submitTitle={t('submitTitle')}
      errorView={error}
      onSubmit={submit}
      onResendClick={onResendClick}
    />
  );
};

const styles = StyleSheet.create({ error: { paddingTop: spacing.standard } });
