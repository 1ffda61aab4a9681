/*
 * Checks how remote values map to a status, and how reading a flag copes when the service stops
 * answering. Spies replace the SDK's calls: `switches` holds its stored values, and `isSilent`
 * makes requests hang. The steps of the long test depend on their order, because the back-off
 * lives in module state.
 */
import { productAnalytics } from '@wren/device';
import {
  FeatureStatus,
  getRemoteConfigFeatureFlags,
  mapStringToFeatureFlagStatus,
  RemoteConfigKeys,
} from './remoteSwitches';

const { Enabled, Disabled, Legacy } = FeatureStatus;

// Case is ignored and the boolean is read as text. Unknown or missing values take the fallback.
it.each([
  ['true', Enabled],
  [true, Enabled],
  ['False', Disabled],
  ['LEGACY', Legacy],
  ['on', Enabled],
  [undefined, Enabled],
  [null, Enabled],
])('reads %p as %p where the fallback is "true"', (value, status) => {
  expect(mapStringToFeatureFlagStatus(value, Enabled)).toBe(status);
});

describe('reading a flag', () => {
  const switches: Record<string, string> = {};
  let isSilent = false;
  // A promise that never settles, unlike a rejected one, can end only through the timeout.
  const fetchSwitch = jest
    .spyOn(productAnalytics, 'fetchSwitch')
    .mockImplementation(() => (isSilent ? new Promise(() => {}) : Promise.resolve()));
  jest.spyOn(productAnalytics, 'switchValue').mockImplementation(async key => switches[key]);

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('times out after 3 seconds, then skips the request for a minute', async () => {
    switches.billing_enabled = 'legacy';
    expect(await getRemoteConfigFeatureFlags(RemoteConfigKeys.BILLING, Enabled)).toBe(Legacy);

    isSilent = true;
    const answered = jest.fn();
    // Not awaited, since it can't settle until the clock is moved below.
    getRemoteConfigFeatureFlags(RemoteConfigKeys.BILLING, Enabled).then(answered);
    await jest.advanceTimersByTimeAsync(2_999);
    expect(answered).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(answered).toHaveBeenCalledWith(Legacy);

    // Clears the earlier calls, so that the check below counts only requests made during the
    // back-off.
    fetchSwitch.mockClear();
    expect(await getRemoteConfigFeatureFlags(RemoteConfigKeys.MESSAGING, Disabled)).toBe(Disabled);
    // Stored by the SDK at an earlier launch.
    switches.insurance_enabled = 'false';
    expect(await getRemoteConfigFeatureFlags(RemoteConfigKeys.INSURANCE, Enabled)).toBe(Disabled);
    expect(fetchSwitch).not.toHaveBeenCalled();

    isSilent = false;
    switches.messaging_enabled = 'true';
    // The clock has stood still since the timeout, so this lands exactly on the end of the
    // back-off, when requests are allowed again.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await getRemoteConfigFeatureFlags(RemoteConfigKeys.MESSAGING, Disabled)).toBe(Enabled);
  });
});
