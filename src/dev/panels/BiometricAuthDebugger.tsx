/*
 * Combines the lock hook's biometric state with the signed-in account to offer one switch at a
 * time. Enabling needs an enrolled device and a signed-in user, while disabling needs only that
 * the unlock is on. The status lines wait until the lock reports that it is initialized.
 */
import { biometrics } from '@wren/device';
import { useSelector } from 'react-redux';
import { Button } from '#/components/base';
import { useBiometricUnlock } from '#/core/lock';
import { selectors } from '#/core/store/auth';
import { Panel, StatusLines } from './Panel';

/** Shows the device's biometric capabilities, and turns biometric unlock on or off. */
export const BiometricAuthDebugger = () => {
  const isAuthenticated = useSelector(selectors.isAuthenticatedSelector);
  const email = useSelector(selectors.emailSelector);
  const lock = useBiometricUnlock();
  const { hasHardware, isEnrolled, bioAuthTypeName, biometricUnlockEnabled } = lock;

  // Enrolment has to succeed before the unlock is turned on. A rejected enrolment becomes false,
  // so the setting stays as it was and the press leaves no unhandled rejection from the prompt.
  const enable = async () => {
    const isRecognised = await biometrics.enrol(email, 'Authenticate').catch(() => false);
    if (isRecognised) await lock.enableBiometricUnlock();
  };

  return (
    <Panel>
      {!biometricUnlockEnabled && isEnrolled && isAuthenticated && (
        <Button variant="text" title="Enable Biometric Unlock" onPress={enable} />
      )}
      {biometricUnlockEnabled && (
        <Button variant="text" title="Disable Biometric Unlock" onPress={lock.disableBiometricUnlock} />
      )}
      {lock.initialized && (
        <StatusLines
          fields={{
            hasHardware: Boolean(hasHardware),
            isEnrolled: Boolean(isEnrolled),
            bioAuthTypeName,
            biometricUnlockEnabled,
          }}
        />
      )}
    </Panel>
  );
};
