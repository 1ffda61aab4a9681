import type { ApolloClient } from '@apollo/client';
import type { UnknownAction } from 'redux';
import type { ThunkAction } from 'redux-thunk';

/** Resets every slice to its initial state. */
export const GLOBAL_RESET = 'GLOBAL::RESET';

/** The thunks' extra argument. */
export interface ThunkContext {
  hostClient: ApolloClient;
}

/** A thunk typed with only the state that it reads, so that no slice imports the store. */
export type Thunk<Result, State = unknown> = ThunkAction<Result, State, ThunkContext, UnknownAction>;

export const resetReducer = (): Thunk<void> => dispatch => {
  dispatch({ type: GLOBAL_RESET });
};
