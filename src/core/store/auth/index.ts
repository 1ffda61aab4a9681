import type { UnknownAction } from '@reduxjs/toolkit';
import { GLOBAL_RESET } from '../global';
import * as actions from './thunks';
import { type SignedInPerson, types } from './types';

interface Auth extends SignedInPerson {
  /** A sign-in step is under way, or the start has not yet found out who is signed in. */
  isLoading: boolean;
}

type State = { auth: Auth };

const initialState: Auth = { expiresAt: '', userId: '', email: '', linkedPhoneNumber: '', isLoading: true };

export const selectors = {
  userIdSelector: ({ auth }: State) => auth.userId,
  emailSelector: ({ auth }: State) => auth.email,
  linkedPhoneNumberSelector: ({ auth }: State) => auth.linkedPhoneNumber,
  expiresAtSelector: ({ auth }: State) => auth.expiresAt,
  isLoadingSelector: ({ auth }: State) => auth.isLoading,
  /** Whatever the clock says: a patient without a network stays signed in. */
  isAuthenticatedSelector: ({ auth }: State) => auth.userId !== '',
};

export { actions, types };

export default (
  state = initialState,
  action: UnknownAction & { payload?: Partial<SignedInPerson> },
): Auth => {
  switch (action.type) {
    case types.SET:
      return { ...state, ...action.payload };
    case types.LOGIN_STARTED:
      return { ...state, isLoading: true };
    case types.LOGIN_FINISHED:
      return { ...state, isLoading: false };
    case types.CLEAR:
    case GLOBAL_RESET:
      return initialState;
    default:
      return state;
  }
};
