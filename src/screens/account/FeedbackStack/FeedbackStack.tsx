export { ComingLater as FeedbackStack } from '../../ComingLater/ComingLater';
