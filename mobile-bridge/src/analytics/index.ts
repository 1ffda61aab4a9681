export { useAnalytics } from './useAnalytics';
export { useOncePerFocus } from './useOncePerFocus';
export * from './vocabulary';
