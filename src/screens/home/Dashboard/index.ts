export { ComingLater as Dashboard } from '../../ComingLater/ComingLater';
