export { allScreens, closeAll, container, jump, jumpWithin } from './jump';
export type * from './routes';
