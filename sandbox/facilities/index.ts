/*
 * Looks up one facility by id, or lists those within a radius, nearest first.
 */
import type { Resolvers } from '../capability';
import { type Geo, milesFrom } from '../places/distance';
import { facilities } from './data';

export const host = {
  Query: {
    facility: (_, { id }: { id: string }) => facilities.find(facility => facility.id === id),
    // Without org, all organisations match. The filter returns a new array, so sorting leaves the
    // shared list untouched.
    facilities: (_, { org, geo }: { org?: string; geo: Geo }) =>
      facilities
        .filter(
          facility => (!org || facility.org === org) && milesFrom(geo, facility.coordinates) <= geo.radius,
        )
        .sort((one, other) => milesFrom(geo, one.coordinates) - milesFrom(geo, other.coordinates)),
  },
} satisfies Resolvers;
