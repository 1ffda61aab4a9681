export { ComingLater as MessagingContent } from '../../ComingLater/ComingLater';
