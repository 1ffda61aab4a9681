import type { Resolvers } from '../capability';
import { type Facility, facilities } from './data';

interface Geo {
  lat: number;
  lng: number;
  radius: number;
}

const MILES_IN_A_DEGREE = 69;

const milesFrom = ({ lat, lng }: Geo, { coordinates }: Facility) =>
  MILES_IN_A_DEGREE *
  Math.hypot(coordinates.lat - lat, (coordinates.lng - lng) * Math.cos((lat * Math.PI) / 180));

export const host = {
  Query: {
    facility: (_, { id }: { id: string }) => facilities.find(facility => facility.id === id),
    facilities: (_, { org, geo }: { org?: string; geo: Geo }) =>
      facilities
        .filter(facility => (!org || facility.org === org) && milesFrom(geo, facility) <= geo.radius)
        .sort((one, other) => milesFrom(geo, one) - milesFrom(geo, other)),
  },
} satisfies Resolvers;
