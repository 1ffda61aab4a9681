interface Point {
  lat: number;
  lng: number;
}

/** The area within `radius` miles of a point. */
export interface Geo extends Point {
  radius: number;
}

const MILES_IN_A_DEGREE = 69;

export const milesFrom = (from: Point, to: Point) =>
  MILES_IN_A_DEGREE *
  Math.hypot(to.lat - from.lat, (to.lng - from.lng) * Math.cos((from.lat * Math.PI) / 180));
