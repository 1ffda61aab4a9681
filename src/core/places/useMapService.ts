import { useEffect, useState } from 'react';
import { ask } from './mapService';

interface Held<Answer> {
  question: string;
  answer?: Answer;
  error?: unknown;
}

/**
 * The map service's answer to the present question, none to an empty one. Until it comes, `loading` is true and
 * the last answer may be shown; one that comes after its question has changed is dropped.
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
