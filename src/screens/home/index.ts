export { MessagingContent } from './MessagingContent/MessagingContent';
export { MyHealth } from './MyHealth/MyHealth';
export { SetAddress } from './SetAddress/SetAddress';
export { UnauthUserScreen } from './UnauthUserScreen/UnauthUserScreen';
