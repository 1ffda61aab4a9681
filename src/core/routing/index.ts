export { allScreens, closeAll, container, jump, jumpUnchecked, jumpWithin } from './jump';
export type * from './routes';
export { useRouteParams } from './useRouteParams';
