import { act } from '@testing-library/react-native';
import { biometrics, credentialStore } from '@wren/device';
import { DeviceEventEmitter } from 'react-native';
import { launchSignedIn } from './launch';

/** Launches for a patient with biometric unlock on. Returns the prompt's mock, which recognises the patient. */
export const launchWithUnlock = async (patient: { email: string; password: string }) => {
  jest.spyOn(biometrics, 'isEnrolled').mockResolvedValue(true);
  jest.spyOn(biometrics, 'kinds').mockResolvedValue(['face']);
  const recognises = jest.spyOn(biometrics, 'confirm').mockResolvedValue(true);
  await credentialStore.set({ username: patient.email, password: patient.password });
  await launchSignedIn(patient);
  return recognises;
};

/** More than 5 minutes lock the app. */
export const comeBackAfter = (minutes: number) => {
  act(() => void DeviceEventEmitter.emit('change', 'background'));
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  act(() => void DeviceEventEmitter.emit('change', 'active'));
  later.mockRestore();
};
