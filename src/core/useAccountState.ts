import { useCallback, useEffect, useState } from 'react';
import { onAccountLeft } from './accountCleanup';

/**
 * State that belongs to a patient's account and returns to `initial`, a constant, when the account is left.
 * The setter merges its fields into the state.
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
