export { ComingLater as AthenaBilling } from '../../ComingLater/ComingLater';
