import { type PlaceSuggestion, suggestionsQuestion } from './mapService';
import { useMapService } from './useMapService';

const NO_SUGGESTIONS: PlaceSuggestion[] = [];

/** US place suggestions for the typed text. */
export const usePlaceAutocomplete = ({ input, sessionToken }: { input: string; sessionToken?: string }) => {
  const question = input && suggestionsQuestion(input, { sessiontoken: sessionToken });
  const { answer, ...state } = useMapService<{ predictions: PlaceSuggestion[] }>(question);
  return { data: answer?.predictions ?? NO_SUGGESTIONS, ...state };
};
