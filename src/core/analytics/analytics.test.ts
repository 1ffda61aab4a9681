import { interactionAnalytics, productAnalytics } from '@wren/device';
import { CountlyAnalyticsService } from './CountlyAnalyticsService';
import { logScreenViewEvent } from './firebase';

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

it.each([undefined, '{"source":', 'null'])(
  'records an event whose segments read %p without any',
  segments => {
    const recordEvent = jest.spyOn(productAnalytics, 'recordEvent').mockReturnValue();
    new CountlyAnalyticsService().recordEvent('onboardingLogin', segments);
    expect(recordEvent).toHaveBeenLastCalledWith('onboardingLogin', {});
  },
);
