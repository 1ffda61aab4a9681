import type { UnknownAction } from 'redux';
import { GLOBAL_RESET } from './global';

/** Creates a reducer that merges each action's payload into the state. */
export const mergingReducer =
  <State extends object>(initialState: State, types: Record<string, string>) =>
  (state: State = initialState, { type, payload }: UnknownAction & { payload?: Partial<State> }): State => {
    if (type === GLOBAL_RESET) return initialState;
    return Object.values(types).includes(type) ? { ...state, ...payload } : state;
  };
