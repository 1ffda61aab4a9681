/*
 * What stands in for parts of the app that aren't built yet, each as the least that others ask of it.
 * Whoever builds the real thing takes its line out of here.
 */
export { useConfirmAbandonDecisionSupport } from './hooks';
