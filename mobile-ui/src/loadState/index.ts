export { type LoadState, loadState } from './loadState';
export { useLoadState } from './useLoadState';
export { useRequest } from './useRequest';
export { useRetry } from './useRetry';
