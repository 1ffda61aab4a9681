export { beginOpening } from './beginOpening';
export { allScreens, closeAll, container, isThere, jump, jumpUnchecked, jumpWithin } from './jump';
export type * from './routes';
export { useGoBack } from './useGoBack';
export { useRouteParams } from './useRouteParams';
