/*
 * Opens places on the Google Maps website in a new tab. With a single app to offer, `openPlace`
 * has nothing to ask.
 */
import type { MapApps } from './mapApps.types';
import { mapUrl } from './mapUrl';
import { openNewTab } from './newTab.web';

const open: MapApps['open'] = async (app, place) => openNewTab(mapUrl(app, place));

/** A browser opens the map website. */
export const mapApps: MapApps = {
  installed: async () => [{ id: 'google-maps', name: 'Google Maps' }],
  open,
  openPlace: place => open('google-maps', place),
};
