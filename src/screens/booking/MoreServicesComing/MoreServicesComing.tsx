export { ComingLater as MoreServicesComing } from '../../ComingLater/ComingLater';
