import type { MapCoordinate, MapRegion } from './PinMap.types';

export interface Size {
  width: number;
  height: number;
}

/** The world's width at zoom 0, which doubles with each level. */
const WORLD_SIZE = 256;
const MAX_ZOOM = 20;
/** The service's maximum image width and height. */
const MAX_SIDE = 640;

/** Web Mercator, at zoom 0. */
const project = ({ latitude, longitude }: MapCoordinate) => ({
  x: (WORLD_SIZE * longitude) / 360,
  y: (-WORLD_SIZE * Math.asinh(Math.tan((latitude * Math.PI) / 180))) / (2 * Math.PI),
});

/** The image to request so that the whole region fits a box, and where a coordinate falls in that box. */
export const mapViewport = (region: MapRegion, box: Size) => {
  const stretch = Math.max(1, box.width / MAX_SIDE, box.height / MAX_SIDE);
  const width = Math.round(box.width / stretch);
  const height = Math.round(box.height / stretch);

  const centre = project(region);
  const corner = project({
    latitude: region.latitude + region.latitudeDelta / 2,
    longitude: region.longitude + region.longitudeDelta / 2,
  });
  const fit = Math.min(width / Math.abs(corner.x - centre.x), height / Math.abs(corner.y - centre.y)) / 2;
  const zoom = Math.max(0, Math.min(MAX_ZOOM, Math.floor(Math.log2(fit))));

  return {
    query: {
      center: `${region.latitude},${region.longitude}`,
      zoom: String(zoom),
      size: `${width}x${height}`,
    },
    positionOf(coordinate: MapCoordinate) {
      const { x, y } = project(coordinate);
      const scale = 2 ** zoom * stretch;
      return { left: box.width / 2 + (x - centre.x) * scale, top: box.height / 2 + (y - centre.y) * scale };
    },
  };
};
