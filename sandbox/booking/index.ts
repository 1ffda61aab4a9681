/*
 * Connects slot search, reservation and booking to the resolvers. A client searches
 * `availabilities`, reserves one slot by its `availabilityId` and then books with the
 * reservation's id; the rules for each step are in the functions called here.
 */
import type { Control, Resolvers } from '../capability';
import { pictureOf, providers } from '../visits/providers';
import { type Booking, book, endHolds, reserve, takenElsewhere } from './reservations';
import { type Availability, type Search, searchAvailabilities } from './search';

export const host = {
  Query: {
    availabilities: (_, search: Search, asked) => searchAvailabilities(search, asked),
    // Case and outer spaces are ignored, and a blank name matches every provider.
    providers: (_, { name }: { name: string }) =>
      providers
        .filter(({ displayName }) => displayName.toLowerCase().includes(name.trim().toLowerCase()))
        .map(({ providerId, firstName, lastName }) => ({ id: providerId, name: { firstName, lastName } })),
  },
  Availability: {
    // Built from the `calendar` that the search leaves on each entry. `athenaId` is the provider's
    // `npi`, the same value that the search filter of that name compares.
    providerDetails: ({ calendar: { provider, department } }: Availability, _, { address }) => ({
      id: provider.providerId,
      athenaId: provider.npi,
      photoUrl: pictureOf(provider, address),
      nameWithDesignations: provider.displayName,
      primarySpecialtyName: provider.specialty,
      shortAddress: `${department.address}, ${department.city}`,
      latitude: department.latitude,
      longitude: department.longitude,
      firstName: provider.firstName,
      lastName: provider.lastName,
    }),
  },
  Mutation: {
    createReservation: (_, { availabilityId }: { availabilityId: string }, asked) =>
      reserve(availabilityId, asked),
    bookAppointment: (_, { data }: { data: Booking }, asked) => book(data, asked),
  },
} satisfies Resolvers;

/**
 * A slot taken this way can't be booked even by a session that already holds it, because `book`
 * checks for that again.
 */
export const control = {
  /** Books a slot for someone else, even if it is reserved. */
  takeSlot: (world, availabilityId: string) => void takenElsewhere(world).add(availabilityId),
  /** Expires every reservation now. */
  endHolds,
} satisfies Control;
