import { pause, secureRandom } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useMemo, useState } from 'react';
import { findPlace, suggestPlaces } from '#/core/places/mapService';

const TYPING_PAUSE = 250;
const language = Intl.DateTimeFormat().resolvedOptions().locale.split('-')[0];

const newSession = () => ({
  language,
  sessiontoken: [...secureRandom.bytes(16)].map(byte => byte.toString(16).padStart(2, '0')).join(''),
});

/** Fetches place suggestions for the text. Skips the request while it is empty. */
export const useSuggestions = (text: string) => {
  const [session, setSession] = useState(newSession);
  const load = useMemo(
    () =>
      text.trim()
        ? async (signal: AbortSignal) => {
            await pause(TYPING_PAUSE);
            return signal.aborted ? undefined : suggestPlaces(text, session);
          }
        : undefined,
    [text, session],
  );
  const { data, error, loading } = useRequest(load);

  return {
    isLoading: loading,
    /** Undefined before the first response and after a failure. */
    places: error ? undefined : data,
    findDetails: async (placeId: string) => {
      const details = await findPlace(placeId, session).catch(() => undefined);
      setSession(newSession());
      return details;
    },
  };
};
