export interface MapPlace {
  name: string;
  address: string;
  latitude?: number;
  longitude?: number;
  googlePlaceId?: string;
}

export interface MapApp {
  id: 'apple-maps' | 'google-maps';
  name: string;
}

export interface MapApps {
  installed(): Promise<MapApp[]>;
  open(app: MapApp['id'], place: MapPlace): Promise<void>;
  /** Lets the user choose a map app, if there are several, and opens it at the place. */
  openPlace(place: MapPlace): Promise<void>;
}
