import { links } from '@wren/device';
import { Platform } from 'react-native';
import { handleCallLocation } from './callDepartment';
import { linkToDepartmentURL } from './departmentLinks';

const open = jest.spyOn(links, 'open');
const platformIs = (name: string) => jest.replaceProperty(Platform, 'OS', name as 'ios');

beforeEach(() => open.mockReset().mockResolvedValue());

test.each([
  ['ios', 'maps://0,0?q=Heart%20%26%20Lung%20%232%20%28North%29@33.4,-111.9'],
  ['android', 'geo:0,0?q=33.4,-111.9(Heart%20%26%20Lung%20%232%20%28North%29)'],
])('the map app on %s gets the full place name', (platform, address) => {
  platformIs(platform);
  const department = { name: 'Heart & Lung #2 (North)', latitude: 33.4, longitude: -111.9 };
  linkToDepartmentURL({ department: department as never });
  expect(open).toHaveBeenCalledWith(address);
});

test('iOS calls at once, other platforms confirm first, and a failed call shows an error', async () => {
  const openCallModalNonIOS = jest.fn();
  const call = () =>
    handleCallLocation({
      recordAnalyticEvent: jest.fn(),
      formattedPhoneToDial: '+16025550142',
      openCallModalNonIOS,
    });

  platformIs('android');
  await call();
  expect([open.mock.calls, openCallModalNonIOS.mock.calls.length]).toEqual([[], 1]);

  platformIs('ios');
  await call();
  expect([open.mock.calls, openCallModalNonIOS.mock.calls.length]).toEqual([[['tel:+16025550142']], 1]);

  open.mockRejectedValue(new Error('No telephone'));
  await expect(call()).rejects.toThrow('Cannot make that call at the moment');
});
