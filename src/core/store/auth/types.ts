export const types = {
  CLEAR: 'AUTH::CLEAR',
  SET: 'AUTH::SET',
  SUCCESS: 'AUTH::SUCCESS',
  LOGIN_STARTED: 'AUTH::LOGIN_STARTED',
  LOGIN_FINISHED: 'AUTH::LOGIN_FINISHED',
  NOOP: 'AUTH::NOOP',
} as const;

/** The session data available to screens; the tokens stay in encrypted storage. */
export interface SignedInPerson {
  expiresAt: string;
  userId: string;
  email: string;
  linkedPhoneNumber: string;
}

export interface SetAction {
  type: typeof types.SET;
  payload: SignedInPerson;
}

export const loginStarted = () => ({ type: types.LOGIN_STARTED });
export const loginFinished = () => ({ type: types.LOGIN_FINISHED });
