/** The video visits of the telehealth vendor: none is open. */
export const AmwellModule = { findActiveVisit: (): Promise<object> => Promise.reject(new Error('No visit')) };

/** The telehealth sign-in: nobody is signed in there yet. */
export const useAmwellAuth = () => ({ isAuthenticated: false, authenticationFailed: false });
export const useAmwellEvent = () => {};
export const useAthenaEvent = () => {};
export const useConfirmAbandonDecisionSupport = () => {};
