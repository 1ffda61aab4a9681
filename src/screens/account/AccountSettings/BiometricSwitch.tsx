import { useNavigation } from '@react-navigation/native';
import { biometrics } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { useBiometricUnlock } from '#/core/lock';
import { selectors } from '#/core/store/auth';
import { AccountSettingsListItem } from './AccountSettingsListItem';
import { reportPress } from './reportPress';

/** Turns biometric unlock on and off, on a phone with enrolled biometrics. */
export const BiometricSwitch = () => {
  const { t } = useTranslation('partial-AccountSettingsList');
  const navigation = useNavigation();
  const email = useSelector(selectors.emailSelector);
  const { bioAuthTypeName, biometricUnlockEnabled, disableBiometricUnlock, isEnrolled } =
    useBiometricUnlock();
  if (!isEnrolled || !bioAuthTypeName) return null;

  const label = t(`label.${bioAuthTypeName}`);

  const turnOff = () => {
    reportPress('Switch (off)', 'biometrics');
    void disableBiometricUnlock();
  };

  const turnOn = async () => {
    reportPress('Switch (on)', 'biometrics');
    if (await biometrics.enrol(email, 'Authenticate')) navigation.navigate('BiometricConfirmPassword');
  };

  return (
    <>
      <Text variant="body1Bold" color="textSecondary" role="heading" aria-level={2} style={styles.heading}>
        {t('accountSettings.security')}
      </Text>
      <AccountSettingsListItem
        isListItemSwitch
        listItemLabel={label}
        switchValue={biometricUnlockEnabled}
        onPress={biometricUnlockEnabled ? turnOff : turnOn}
      />
      <Text variant="body2" color="textSecondary" style={styles.disclaimer}>
        {t('biometricDisclaimer', { bioAuthTypeName: label })}
        {bioAuthTypeName === 'FaceId' && t('trademark')}
      </Text>
    </>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: spacing.gutter },
  disclaimer: { marginTop: spacing.standard },
});
