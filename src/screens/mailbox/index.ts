export { Editor } from './Editor/Editor';
export { Provider } from './Provider/Provider';
export { SecureMessagingMailboxStack } from './SecureMessagingMailboxStack/SecureMessagingMailboxStack';
export { SecureMessagingMessage } from './SecureMessagingMessage/SecureMessagingMessage';
export { Topic } from './Topic/Topic';
