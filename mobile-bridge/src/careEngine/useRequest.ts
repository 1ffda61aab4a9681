import { useEffect, useMemo, useState } from 'react';

interface Settled<Answer> {
  request?: object;
  answer?: Answer;
  hasFailed?: boolean;
}

/**
 * Sends the request on mount, when `ask` changes and on `refetch`; skips it without `ask`. The latest request
 * wins. A failure keeps the previous data, and the error stays until a request succeeds.
 */
export const useRequest = <Answer>(ask: (() => Promise<Answer>) | undefined) => {
  const [attempt, setAttempt] = useState(0);
  const request = useMemo(() => ask && { ask, attempt }, [ask, attempt]);
  const [settled, setSettled] = useState<Settled<Answer>>({});

  useEffect(() => {
    if (!request) return;
    let isCurrent = true;
    request.ask().then(
      answer => isCurrent && setSettled({ request, answer }),
      () => isCurrent && setSettled(({ answer }) => ({ request, answer, hasFailed: true })),
    );
    return () => {
      isCurrent = false;
    };
  }, [request]);

  return {
    answer: request && settled.answer,
    hasFailed: Boolean(request && settled.hasFailed),
    loading: request !== undefined && settled.request !== request,
    refetch: () => setAttempt(count => count + 1),
  };
};
