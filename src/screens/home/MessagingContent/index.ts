export { MessagingContent } from './MessagingContent';
