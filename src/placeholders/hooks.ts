export const useConfirmAbandonDecisionSupport = (_source: string, _enabled = true) => {};
