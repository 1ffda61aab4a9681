import { keyValueStore } from '@wren/device';
import { Trans, useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Text } from '../../../components/base';
import { Alert } from '../../../components/partial/Alert';
import { useBiometricUnlock } from '../../../core/lock';
import { jump } from '../../../core/routing';
import StorageKeys from '../../../core/StorageKeys';
import { selectors } from '../../../core/store/auth';
import { InlineLink } from './InlineLink';
import { recordPress } from './recordPress';

const icons = {
  TouchId: 'bio-touch-id',
  Face: 'bio-face',
  Fingerprint: 'bio-fingerprint',
  FaceId: 'bio-face-id',
  Iris: 'bio-face-id',
  Multiple: 'bio-face-id',
} as const;

const { BIOMETRIC_PERMISSION_LAST_CHECKED, BIOMETRIC_PERMISSION_TIMES_PROMPTED } = StorageKeys;

const keepSkip = async () => {
  const skips = Number(await keyValueStore.get(BIOMETRIC_PERMISSION_TIMES_PROMPTED)) || 0;
  await Promise.all([
    keyValueStore.set(BIOMETRIC_PERMISSION_LAST_CHECKED, new Date().toISOString()),
    keyValueStore.set(BIOMETRIC_PERMISSION_TIMES_PROMPTED, `${skips + 1}`),
  ]);
};

/** Reminds a patient that the phone could sign them in by face or finger. */
export const BiometricSetupPrompt = () => {
  const { t } = useTranslation('screen-Dashboard');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { bioAuthTypeName, shouldShowBiometricSetupAlert, setShouldShowBiometricSetupAlert } =
    useBiometricUnlock();
  if (!isSignedIn || !shouldShowBiometricSetupAlert || !bioAuthTypeName) return null;

  const openSettings = () => {
    recordPress('Account Settings', 'biometrics');
    jump(['ModalStack', 'ProfileStack', 'AccountSettings']);
  };

  const skip = () => {
    recordPress('Skip', 'biometrics');
    setShouldShowBiometricSetupAlert(false);
    void keepSkip();
  };

  return (
    <Alert icon={icons[bioAuthTypeName]}>
      <Text>
        <Trans
          t={t}
          i18nKey="biometricSetupAlert"
          values={{ bioAuthTypeName: t(`label.${bioAuthTypeName}`) }}
          components={{
            settingsLink: <InlineLink onPress={openSettings} />,
            skipLink: <InlineLink onPress={skip} />,
          }}
        />
      </Text>
    </Alert>
  );
};
