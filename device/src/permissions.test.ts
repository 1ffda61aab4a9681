/*
 * Checks which Android permissions a call still lacks, by running the silent check and then the
 * request against the same faked platform, API level and grants. Each row gives the platform, the
 * level, what is already granted, what the system must be asked for, and what both methods must
 * report as missing.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import { permissions } from './permissions';

const PHONE = 'android.permission.READ_PHONE_STATE';
const BLUETOOTH = 'android.permission.BLUETOOTH_CONNECT';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', 31, [], [], []],
  ['android', 29, [], [], []],
  ['android', 30, [], [PHONE], ['phone']],
  ['android', 30, [PHONE], [PHONE], []],
  ['android', 31, [], [PHONE, BLUETOOTH], ['phone', 'bluetooth']],
  ['android', 31, [PHONE], [PHONE, BLUETOOTH], ['bluetooth']],
] as const)('on %s %i with %j a call asks for %j', async (system, level, granted, asked, missing) => {
  const isGranted = (name: string) => granted.some(one => one === name);
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async name => isGranted(name));
  // The faked dialog refuses whatever isn't already granted, so both methods must give the same
  // answer.
  const request = jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(
      async names =>
        Object.fromEntries(
          names.map(name => [name, isGranted(name) ? 'granted' : 'never_ask_again']),
        ) as never,
    );

  expect(await permissions.missingCallPermissions()).toEqual(missing);
  expect(request).not.toHaveBeenCalled();
  expect(await permissions.requestCallPermissions()).toEqual(missing);
  // With nothing to ask for, the system must not be called at all; otherwise a single call carries
  // the whole list, even permissions already granted.
  expect(request.mock.calls).toEqual(asked.length ? [[asked]] : []);
});
