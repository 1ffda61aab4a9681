export { MessageTeamStack, MessagingStack } from './MessagingStack';
