export { ComingLater as SecureMessagingStack } from '../../ComingLater/ComingLater';
