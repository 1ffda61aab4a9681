import type { UnknownAction } from 'redux';
import { GLOBAL_RESET } from './global';

/** A reducer whose actions all carry the fields that they change. */
export const mergingReducer =
  <State extends object>(initialState: State, types: Record<string, string>) =>
  (state: State = initialState, { type, payload }: UnknownAction & { payload?: Partial<State> }): State => {
    if (type === GLOBAL_RESET) return initialState;
    return Object.values(types).includes(type) ? { ...state, ...payload } : state;
  };
