const isMissing = () => Promise.reject(new Error('The telehealth service isn’t ready.'));

/** The video visits of the telehealth vendor. */
export const AmwellModule = {
  findActiveVisit: (): Promise<object> => isMissing(),
  /** The terms that the patient has yet to accept, if any. */
  getOutstandingDisclaimer: (): Promise<string | null> => isMissing(),
  updateConsumerLocation: (_stateCode: string): Promise<void> => isMissing(),
};

/** The telehealth sign-in: nobody is signed in there yet. */
export const useAmwellAuth = () => ({ isAuthenticated: false, authenticationFailed: false });
export const useAmwellEvent = () => {};
export const useAthenaEvent = () => {};
export const useConfirmAbandonDecisionSupport = (_source: string, _enabled = true) => {};
/** The messages in the telehealth vendor's own inbox. */
export const useAmwellMessaging = () => ({ unreadCount: 0 });
