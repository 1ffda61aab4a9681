export { type LoadState, loadState } from './loadState';
export { useLoadState } from './useLoadState';
export { useRetry } from './useRetry';
