import { useEffect, useState } from 'react';
import { ask } from './mapService';

interface Held<Answer> {
  question: string;
  answer?: Answer;
  error?: unknown;
}

/**
 * Fetches from the map service; an empty URL skips the request. While `loading`, the previous result may
 * still be returned. Responses to an outdated URL are dropped.
 */
export const useMapService = <Answer>(question: string) => {
  const [held, setHeld] = useState<Held<Answer>>({ question: '' });
  const loading = held.question !== question;

  useEffect(() => {
    if (!question) {
      setHeld({ question });
      return;
    }
    const request = new AbortController();
    const keep = (outcome: Omit<Held<Answer>, 'question'>) =>
      request.signal.aborted || setHeld({ question, ...outcome });
    ask<Answer>(question, request.signal).then(
      answer => keep({ answer }),
      error => keep({ error }),
    );
    return () => request.abort();
  }, [question]);

  return {
    answer: question ? held.answer : undefined,
    loading: Boolean(question) && loading,
    ...(!loading && 'error' in held ? { hasError: true, error: held.error } : { hasError: false }),
  };
};
