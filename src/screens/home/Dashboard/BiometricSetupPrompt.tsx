import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { spacing } from '#/components/theme';
import { snoozeReminder, useBiometricUnlock } from '#/core/lock';
import { jump } from '#/core/routing';
import { selectors } from '#/core/store/auth';
import { InlineLink } from './InlineLink';
import { reportPress } from './reportPress';

const icons = {
  TouchId: 'bio-touch-id',
  Face: 'bio-face',
  Fingerprint: 'bio-fingerprint',
  FaceId: 'bio-face-id',
  Iris: 'bio-face-id',
  Multiple: 'bio-face-id',
} as const;

/** Reminds the patient to set up biometric unlock. */
export const BiometricSetupPrompt = () => {
  const { t } = useTranslation('screen-Dashboard');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { bioAuthTypeName, shouldShowBiometricSetupAlert, setShouldShowBiometricSetupAlert } =
    useBiometricUnlock();
  if (!isSignedIn || !shouldShowBiometricSetupAlert || !bioAuthTypeName) return null;

  const openSettings = () => {
    reportPress('Account Settings', 'biometrics');
    jump(['ModalStack', 'ProfileStack', 'AccountSettings']);
  };

  const skipBiometricSetup = () => {
    reportPress('Skip', 'biometrics');
    setShouldShowBiometricSetupAlert(false);
    void snoozeReminder();
  };

  // `Trans` would do the same, but is too large to load before home, and a late reminder pushes home down.
  const [text, , settingsText, , , skipText] = t('biometricSetupAlert', {
    bioAuthTypeName: t(`label.${bioAuthTypeName}`),
  }).split(/<(\w+)>([^<]*)<\/\w+>/);

  return (
    <Alert icon={icons[bioAuthTypeName]} style={styles.notice}>
      <Text>
        {text}
        <InlineLink onPress={openSettings}>{settingsText}</InlineLink>
        <InlineLink onPress={skipBiometricSetup}>{skipText}</InlineLink>
      </Text>
    </Alert>
  );
};

const styles = StyleSheet.create({ notice: { marginBottom: spacing.standard } });
