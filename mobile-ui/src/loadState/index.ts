export { type LoadState, loadState } from './loadState';
export { useEndReached } from './useEndReached';
export { useLoadState } from './useLoadState';
export { useRequest } from './useRequest';
export { useRetry } from './useRetry';
