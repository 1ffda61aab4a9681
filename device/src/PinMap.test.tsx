import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Platform } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { mapViewport } from './mapViewport';
import { PinMap } from './PinMap';

const coordinate = { latitude: 40.75, longitude: -73.99 };
const region = { ...coordinate, latitudeDelta: 0.01, longitudeDelta: 0.01 };

const renderOn = (platform: 'ios' | 'android', key: string) => {
  jest.replaceProperty(Platform, 'OS', platform);
  process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY = key;
  const pin = { coordinate, picture: { uri: 'pin' }, size: 28 };
  render(
    <PinMap isStatic label="Map" region={region} pin={pin} service={{ address: 'https://maps', key: 'k' }} />,
  );
};

test.each([
  ['ios', '', undefined],
  ['android', 'key', 'google'],
] as const)('%s with the key %j has a native map', (platform, key, provider) => {
  renderOn(platform, key);
  expect(screen.UNSAFE_getByType(MapView).props).toMatchObject({ provider, region, scrollEnabled: false });
  expect(screen.UNSAFE_getByType(Marker).props.coordinate).toEqual(coordinate);
});

test('Android without a key shows a static image with the pin on top', () => {
  renderOn('android', '');
  fireEvent(screen.getByLabelText('Map'), 'layout', { nativeEvent: { layout: { width: 350, height: 170 } } });
  expect(screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri)).toEqual([
    'https://maps/maps/api/staticmap?center=40.75%2C-73.99&zoom=14&size=350x170&scale=2&key=k',
    'pin',
  ]);
});

test('a box wider than the largest image keeps its proportions, and north-east is up and right', () => {
  const { query, positionOf } = mapViewport(region, { width: 1280, height: 400 });
  expect(query).toMatchObject({ size: '640x200', zoom: '14' });
  expect(positionOf({ latitude: 40.755, longitude: -73.985 })).toEqual({
    left: expect.closeTo(756.5, 0),
    top: expect.closeTo(46.2, 0),
  });
});
