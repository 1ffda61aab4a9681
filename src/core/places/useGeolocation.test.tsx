/*
 * Runs the geolocation hook inside the app's store provider, with the device position, the
 * permission prompt and fetch replaced by spies. Each test drives the hook through the functions
 * it returns, or through mounting alone, then checks the state it exposes and, in the first test,
 * the address written to the store. The geocoder's answer is set at the fetch level, so the real
 * lookup and address extraction run too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { PERMISSION_DENIED, POSITION_UNAVAILABLE, position } from '@wren/device';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '#/core/store';
import { useGeolocation } from './useGeolocation';

const mesa = {
  address_components: [{ types: ['locality'], long_name: 'Mesa', short_name: 'Mesa' }],
  geometry: { location: { lat: 33.4, lng: -111.8 } },
};
const fetched = jest.spyOn(global, 'fetch');
const current = jest.spyOn(position, 'current');
const asked = jest.spyOn(position, 'requestPermission');
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

// Restores the successful answers before each test, because tests overwrite them with lasting
// implementations of their own.
beforeEach(() => {
  asked.mockResolvedValue(true);
  current.mockResolvedValue({ latitude: 33.4, longitude: -111.8 });
  fetched.mockImplementation(async () => Response.json({ status: 'OK', results: [mesa] }));
});

it('stores the address of the current position, never of an earlier one', async () => {
  const { result } = renderHook(() => useGeolocation(), { wrapper });
  expect(current).not.toHaveBeenCalled();
  await act(() => result.current.handleGeoLocationRequest());
  expect(result.current).toMatchObject({ geocodeState: mesa, hasLocationPermission: true, error: undefined });
  act(() => result.current.updateAddressToCurrentLocation());
  expect(store.getState().address).toMatchObject({ city: 'Mesa', lat: 33.4, lng: -111.8 });

  // The second reading gets a position but no address. The place from the first reading has to
  // disappear, or it could be saved as the current address.
  fetched.mockImplementation(async () => Response.json({ status: 'ZERO_RESULTS', results: [] }));
  await act(() => result.current.getGeoLocation());
  expect(result.current.error?.code).toBe(POSITION_UNAVAILABLE);
  expect(result.current.geocodeState).toBeUndefined();
});

it('reports that the location permission is denied', async () => {
  asked.mockResolvedValue(false);
  const { result } = renderHook(() => useGeolocation(), { wrapper });
  await act(() => result.current.handleGeoLocationRequest());
  expect(result.current.error?.code).toBe(PERMISSION_DENIED);
  expect(result.current.hasLocationPermission).toBe(false);
});

it('forgets an error once the position is requested again', async () => {
  // Rejects a single call, so the second request falls back to the position set in beforeEach.
  current.mockRejectedValueOnce({ code: POSITION_UNAVAILABLE });
  const { result } = renderHook(() => useGeolocation(), { wrapper });
  await act(() => result.current.handleGeoLocationRequest());
  expect(result.current.error?.code).toBe(POSITION_UNAVAILABLE);
  await act(() => result.current.handleGeoLocationRequest());
  expect(result.current.error).toBeUndefined();
  expect(result.current.geocodeState).toEqual(mesa);
});

it('gets the position on mount when immediate, without requesting permission', async () => {
  // Drops the calls recorded by earlier tests, so the last expectation is about this mount alone.
  asked.mockClear();
  const { result } = renderHook(() => useGeolocation(true), { wrapper });
  // Lets the promises started by the mount effect settle.
  await act(async () => {});
  expect(result.current.geocodeState).toEqual(mesa);
  expect(asked).not.toHaveBeenCalled();
});
