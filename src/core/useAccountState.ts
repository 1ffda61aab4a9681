import { useCallback, useEffect, useState } from 'react';
import { onAccountLeft } from './accountCleanup';

/**
 * Per-account state that resets to `initial`, a constant, on sign-out or a change of patient. The setter
 * merges its fields into the state.
 */
export const useAccountState = <State extends object>(initial: State) => {
  const [state, setState] = useState(initial);
  useEffect(() => onAccountLeft(() => setState(initial)), [initial]);

  const update = useCallback(
    (changes: Partial<State> | ((current: State) => Partial<State>)) =>
      setState(current => ({ ...current, ...(typeof changes === 'function' ? changes(current) : changes) })),
    [],
  );

  return [state, update] as const;
};
