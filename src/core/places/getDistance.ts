interface Point {
  lat: number;
  lng: number;
}

const EARTH_RADIUS_IN_MILES = 3958.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Miles between two points as the crow flies, to one decimal. */
export const getDistance = (from: Point, to: Point) => {
  const [north, east] = [radians(to.lat - from.lat), radians(to.lng - from.lng)];
  const chord =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(east / 2) ** 2;
  const miles = 2 * EARTH_RADIUS_IN_MILES * Math.asin(Math.sqrt(chord));
  return Math.round(miles * 10) / 10;
};
