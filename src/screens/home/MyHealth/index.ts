export { ComingLater as MyHealth } from '../../ComingLater/ComingLater';
