/*
 * Keeps the questionnaire's state in a reducer and shares it through a context. Components below
 * the provider read the state's fields directly, and change them through functions that dispatch
 * actions.
 */
import { createContext, type Dispatch, type PropsWithChildren, use, useReducer } from 'react';
import type { FlowResponse } from '#/core/booking/decisionSupport.host';
import {
  type Answer,
  canSubmit,
  type DecisionSupportState,
  initialState,
  reducer,
} from './decisionSupportState';

/**
 * Each call builds new functions, so don't rely on their identity in an effect's dependencies.
 */
const contextValue = (state: DecisionSupportState, dispatch: Dispatch<Parameters<typeof reducer>[1]>) => ({
  ...state,
  canSubmit: canSubmit(state),
  startFlow: (payload: Partial<FlowResponse>) => dispatch({ type: 'START', payload }),
  updateFlow: (payload: FlowResponse) => dispatch({ type: 'UPDATE', payload }),
  setResponse: (payload: Answer) => dispatch({ type: 'SET_RESPONSE', payload }),
});

/**
 * Outside a provider, consumers get the initial state and functions that do nothing, not an error.
 */
const DecisionSupportContext = createContext(contextValue(initialState, () => {}));

/** Provides a form's current page and answers; they are discarded when it unmounts. */
export const DecisionSupportProvider = ({ children }: PropsWithChildren) => {
  const [state, dispatch] = useReducer(reducer, initialState);
  return <DecisionSupportContext value={contextValue(state, dispatch)}>{children}</DecisionSupportContext>;
};

export const useDecisionSupport = () => use(DecisionSupportContext);
