export { ComingLater as FaqStack } from '../../ComingLater/ComingLater';
