export { useAnalytics } from './useAnalytics';
export * from './vocabulary';
