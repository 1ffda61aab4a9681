/*
 * Mounts the hook with spies on the device module, then passes addresses to the listener it
 * subscribed and checks which are counted and what reaches the console.
 */
import { renderHook } from '@testing-library/react-native';
import { links, productAnalytics } from '@wren/device';
import { useDeepLinkAnalytics } from './useDeepLinkAnalytics';

const recordEvent = jest.spyOn(productAnalytics, 'recordEvent').mockReturnValue();
const log = jest.spyOn(console, 'log').mockReturnValue();
const subscribe = jest.spyOn(links, 'subscribe').mockReturnValue(() => {});
jest.spyOn(links, 'initial').mockResolvedValue(null);

it('tracks deep links without logging their paths', () => {
  renderHook(useDeepLinkAnalytics);
  const [arrive] = subscribe.mock.calls[0];
  const isCounted = (address: string) => {
    // Clears earlier calls so that the count below belongs to this address alone.
    recordEvent.mockClear();
    arrive(address);
    return recordEvent.mock.calls.length === 1;
  };
  expect({
    production: isCounted('https://app.kestrelhealth.example/page/app?code=1234'),
    longerPath: isCounted('https://dev.app.kestrelhealth.example/page/appointments/1234'),
    otherPath: isCounted('https://app.kestrelhealth.example/page/1234'),
    otherHost: isCounted('https://kestrelhealth.example/page/app/1234'),
    noAddress: isCounted('1234'),
  }).toEqual({ production: true, longerPath: true, otherPath: false, otherHost: false, noAddress: false });
  // Five addresses give four logs: '1234' has no scheme, fails to parse and returns before the
  // log.
  expect(log).toHaveBeenCalledTimes(4);
  expect(log.mock.calls.join()).not.toContain('1234');
});
