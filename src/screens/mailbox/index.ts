export { SecureMessagingComposerStack } from './SecureMessagingComposerStack/SecureMessagingComposerStack';
export { SecureMessagingStack } from './SecureMessagingStack/SecureMessagingStack';
