import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export interface MapCoordinate {
  latitude: number;
  longitude: number;
}

/** A centre, and how many degrees around it must be visible. */
export interface MapRegion extends MapCoordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface PinMapProps {
  /** The map's accessibility label. */
  label: string;
  /** Without a region there is only a plain background. */
  region?: MapRegion;
  /** The image's bottom centre is anchored at the coordinate. */
  pin?: { coordinate: MapCoordinate; picture: ImageSourcePropType; size: number };
  /** The map service that supplies a static image where there is no native map. */
  service: { address: string; key: string };
  /** Turns off scrolling, zooming, points of interest and buildings. */
  isStatic?: boolean;
  showsUserLocation?: boolean;
  /** Must give the map a height. */
  style?: StyleProp<ViewStyle>;
}
