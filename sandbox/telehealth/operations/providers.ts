/*
 * Looks up the practice's providers and shapes them for the app. The lookups read the world's
 * shared list on each call, so a provider taken offline shows up as such at once. The visit
 * operations use the same helpers to check, search and describe providers.
 */
import { portraitAddress } from '../../visits/pictures';
import type { World } from '../../world';
import { practiceOf } from '../account';
import { type AmwellProvider, type Call, type Handlers, type ProviderOperations, refuse } from '../contract';
import type { Provider } from '../samples/providers';

/**
 * Refuses instead of returning undefined, so callers can use the result without a check.
 */
export const providerWithId = (world: World, sourceId?: string) =>
  practiceOf(world).providers.find(provider => provider.sourceId === sourceId) ??
  refuse('PROVIDER_NOT_FOUND', 'The provider isn’t known.');

export const nameOf = ({ firstName, lastName }: Provider) => `${firstName} ${lastName}`;

export const providersIn = (world: World, stateCode?: string) =>
  practiceOf(world).providers.filter(({ state }) => state === stateCode);

/**
 * Needs the whole call because the portrait's URL is built from the world's base URL.
 */
export const summaryOf = ({ address }: Call, provider: Provider): AmwellProvider => {
  const { sourceId, firstName, lastName, specialty, gender, availability, waitingRoomCount, hasImage } =
    provider;
  return {
    sourceId,
    firstName,
    lastName,
    specialty,
    gender,
    availability,
    waitingRoomCount,
    hasImage,
    imageUrl: portraitAddress(lastName, address),
  };
};

export const providerOperations: Handlers<ProviderOperations> = {
  // Without a state code the account's state applies, and without a language no provider is
  // filtered out by language.
  getProviders: (call, language, stateCode) =>
    providersIn(call.world, stateCode || call.account.state)
      .filter(({ spokenLanguages }) => !language || spokenLanguages.includes(language))
      .map(provider => summaryOf(call, provider)),
  getProviderDetail: (call, sourceId) => {
    const provider = providerWithId(call.world, sourceId);
    // Remembered for `createVisitContext`. The lookup comes first, so an unknown ID leaves the
    // earlier choice in place.
    call.account.lastDetailedProviderId = sourceId;
    return { ...provider, ...summaryOf(call, provider) };
  },
  getPracticeSourceId: ({ world }) => practiceOf(world).sourceId,
  // Answers true or refuses; it doesn't answer false.
  getFirstAvailableConfiguration: ({ world }) =>
    practiceOf(world).offersFirstAvailable ||
    refuse('getFirstAvailableConfiguration', 'The practice doesn’t offer the first available provider.'),
  // The set removes duplicates and keeps the order in which the languages first appear.
  getSupportedLanguages: ({ world }) => [
    ...new Set(practiceOf(world).providers.flatMap(({ spokenLanguages }) => spokenLanguages)),
  ],
};
