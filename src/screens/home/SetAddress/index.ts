export { ComingLater as SetAddress } from '../../ComingLater/ComingLater';
