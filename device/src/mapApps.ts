/*
 * Opens places in Apple Maps or Google Maps. `installed` finds the candidates, Apple Maps being
 * assumed present on iOS, and `openPlace` asks the user only if there are two.
 */
import { Linking, Platform } from 'react-native';
import { alerts } from './alerts';
import type { MapApp, MapApps } from './mapApps.types';
import { mapUrl } from './mapUrl';
import { quietly } from './quietly';

const APPLE: MapApp = { id: 'apple-maps', name: 'Apple Maps' };
const GOOGLE: MapApp = { id: 'google-maps', name: 'Google Maps' };

const installed = async () => {
  const hasGoogle = await Linking.canOpenURL(Platform.OS === 'ios' ? 'comgooglemaps://' : 'geo:0,0');
  return [...(Platform.OS === 'ios' ? [APPLE] : []), ...(hasGoogle ? [GOOGLE] : [])];
};

const open: MapApps['open'] = (app, place) => quietly(() => Linking.openURL(mapUrl(app, place)));

export const mapApps: MapApps = {
  installed,
  open,
  async openPlace(place) {
    const apps = await installed();
    // An empty list falls back to Google Maps, whose https address a browser can open too.
    if (apps.length < 2) return open(apps[0]?.id ?? GOOGLE.id, place);
    alerts.show('Open in Maps', 'What app would you like to use?', [
      ...apps.map(({ id, name }) => ({ text: name, onPress: () => void open(id, place) })),
      { text: 'Cancel', style: 'cancel' },
    ]);
  },
};
