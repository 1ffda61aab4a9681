export { useAnalytics } from './useAnalytics';
export { useLoadingTrace } from './useLoadingTrace';
export { useOncePerFocus } from './useOncePerFocus';
export * from './vocabulary';
