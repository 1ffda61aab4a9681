/*
 * Turns typed text into a suggestions request and returns its predictions with the loading and
 * error state. Empty input gives an empty URL, which sends no request.
 */
import { type PlaceSuggestion, suggestionsUrl } from './mapService';
import { useMapService } from './useMapService';

/**
 * One shared array, so its identity stays the same between renders.
 */
const NO_SUGGESTIONS: PlaceSuggestion[] = [];

/** US place suggestions for the typed text. */
export const usePlaceAutocomplete = ({ input, sessionToken }: { input: string; sessionToken?: string }) => {
  const url = input && suggestionsUrl(input, { sessiontoken: sessionToken });
  const { response, ...state } = useMapService<{ predictions: PlaceSuggestion[] }>(url);
  return { data: response?.predictions ?? NO_SUGGESTIONS, ...state };
};
