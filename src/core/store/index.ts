/*
 * Builds the Redux store from the slices and connects token renewal to it. Thunks receive the host
 * client as their extra argument. Importing the module creates the store, but the loading of the
 * session and the app configuration starts only with `initializeStore`.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type UnknownAction,
} from 'redux';
import { type ThunkDispatch, withExtraArgument } from 'redux-thunk';
import hostClient from '#/core/graphql/hostClient';
import { renewThrough } from '#/core/session/replaceTokens';
import address from './address';
import appConfig, { actions as appConfigActions } from './appConfig';
import appReview from './appReview';
import auth, { actions as authActions } from './auth';
import featureFlag from './featureFlag';
import type { ThunkContext } from './global';
import navigation from './navigation';
import outage from './outage';
import pushNotification from './pushNotification';
import telehealth from './telehealth';

export { GLOBAL_RESET, resetReducer } from './global';

const empty = {};

export const rootReducer = () =>
  combineReducers({
    // Keeps its state unchanged. The default is needed because combineReducers throws when a
    // reducer returns undefined for its initial state.
    global: (state: object = empty) => state,
    address,
    appConfig,
    appReview,
    auth,
    featureFlag,
    outage,
    navigation,
    pushNotification,
    telehealth,
  });

const context: ThunkContext = { hostClient };

type State = ReturnType<ReturnType<typeof rootReducer>>;

export const store = createStore(
  rootReducer(),
  applyMiddleware<ThunkDispatch<State, ThunkContext, UnknownAction>, State>(withExtraArgument(context)),
);

// Registered on import rather than in `initializeStore`, so it is also in place for code that only
// imports the store.
renewThrough(accessToken => store.dispatch(authActions.refreshAuthFromLink(accessToken)));

export type AppDispatch = typeof store.dispatch;

/**
 * Returns without waiting for either load, so the first screens can still see initial values.
 */
export const initializeStore = () => {
  void store.dispatch(authActions.initAuth());
  void store.dispatch(appConfigActions.appConfigLoad());
  return store;
};
