import { secureRandom } from '@wren/device';
import { useEffect, useState } from 'react';
import { findPlace, type PlaceSuggestion, suggestPlaces } from '#/core/places/mapService';

const TYPING_PAUSE = 250;
const language = Intl.DateTimeFormat().resolvedOptions().locale.split('-')[0];

const newSession = () => ({
  language,
  sessiontoken: [...secureRandom.bytes(16)].map(byte => byte.toString(16).padStart(2, '0')).join(''),
});

/** Fetches place suggestions for the text. Skips the request while it is empty. */
export const useSuggestions = (text: string) => {
  const [session, setSession] = useState(newSession);
  const [settled, setSettled] = useState<{ text: string; places?: PlaceSuggestion[] }>({ text: '' });

  useEffect(() => {
    if (!text.trim()) return;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const places = await suggestPlaces(text, session).catch(() => undefined);
      if (isLatest) setSettled({ text, places });
    }, TYPING_PAUSE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [text, session]);

  return {
    isLoading: text !== settled.text,
    /** Undefined while loading and after a failure. */
    places: settled.places,
    findDetails: async (placeId: string) => {
      const details = await findPlace(placeId, session).catch(() => undefined);
      setSession(newSession());
      return details;
    },
  };
};
