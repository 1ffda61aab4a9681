export const useConfirmAbandonDecisionSupport = (_source: string, _enabled = true) => {};
/** The messages in the telehealth vendor's own inbox. */
export const useAmwellMessaging = () => ({ unreadCount: 0 });
