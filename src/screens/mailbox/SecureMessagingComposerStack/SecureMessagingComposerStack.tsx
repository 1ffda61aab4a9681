export { ComingLater as SecureMessagingComposerStack } from '../../ComingLater/ComingLater';
