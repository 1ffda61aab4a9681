/*
 * Tests what reaches the analytics SDKs, with their methods replaced by spies: the origin attached
 * to a screen view, the handling of unusable segments, and repeated configuration.
 */
import { accessibility, interactionAnalytics, productAnalytics } from '@wren/device';
import { CountlyAnalyticsService } from './CountlyAnalyticsService';
import { configure } from './countly';
import { logScreenViewEvent } from './firebase';

// Without an opener no origin fields are expected, even for `SetAddress`. An opener that belongs
// to no flow, such as `MyHealthHome`, gives empty ones.
it.each([
  ['Dashboard', undefined, {}],
  ['SetAddress', undefined, {}],
  ['SetAddress', 'DashboardHeader', { user_flow: 'home', source: 'Dashboard' }],
  [
    'SetAddress',
    'ProviderAvailabilitySearch',
    { user_flow: 'schedule_visit', source: 'ProviderAvailabilitySearch' },
  ],
  ['SetAddress', 'TelehealthIntro', { user_flow: 'get_virtual_urgent_care', source: 'TelehealthIntro' }],
  ['SetAddress', 'UrgentCareFacilities', { user_flow: 'find_oriole', source: 'UrgentCareFacilities' }],
  ['SetAddress', 'MyHealthHome', { user_flow: '', source: '' }],
])('reports %s opened from %s', (screenName, navigationFrom, origin) => {
  const logEvent = jest.spyOn(interactionAnalytics, 'logEvent').mockResolvedValue();
  logScreenViewEvent(screenName, { navigationFrom });
  expect(logEvent).toHaveBeenLastCalledWith('screenView', { screenName, ...origin });
});

// Covers absent segments, JSON that is cut off and makes the parser throw, and `null`, which
// parses but isn't an object.
it.each([undefined, '{"source":', 'null'])('records an event without segments when they are %p', segments => {
  const recordEvent = jest.spyOn(productAnalytics, 'recordEvent').mockReturnValue();
  new CountlyAnalyticsService().recordEvent('onboardingLogin', segments);
  expect(recordEvent).toHaveBeenLastCalledWith('onboardingLogin', {});
});

it('initialises the SDK once, and reports the device settings on every call', async () => {
  // The mocked `initialize` sets this flag, so the second `configure` finds the SDK already
  // initialised.
  let isInitialized = false;
  jest.spyOn(productAnalytics, 'isInitialized').mockImplementation(async () => isInitialized);
  const initialize = jest.spyOn(productAnalytics, 'initialize').mockImplementation(async () => {
    isInitialized = true;
  });
  jest.spyOn(productAnalytics, 'start').mockResolvedValue();
  const setUserProperty = jest.spyOn(productAnalytics, 'setUserProperty').mockResolvedValue();
  jest.spyOn(accessibility, 'isBoldTextOn').mockResolvedValue(true);

  await configure();
  await configure();
  // `configure` doesn't wait for the settings it reports. The timer lets their promise callbacks
  // run before the assertions.
  await new Promise(resolve => setTimeout(resolve, 0));
  expect(initialize).toHaveBeenCalledTimes(1);
  // Other properties pass through the same spy, so only the bold-text calls are kept: one for each
  // of the two `configure` calls.
  const values = setUserProperty.mock.calls.filter(([name]) => name === 'isBoldTextEnabled');
  expect(values).toEqual(Array(2).fill(['isBoldTextEnabled', 'Enabled']));
});
