/** The telehealth sign-in: nobody is signed in there yet. */
export const useAmwellAuth = () => ({ isAuthenticated: false, authenticationFailed: false });
export const useAmwellEvent = () => {};
export const useAthenaEvent = () => {};
export const useConfirmAbandonDecisionSupport = () => {};
export const useDynamicLinks = () => ({ setEnabled: (_isEnabled: boolean) => {} });
