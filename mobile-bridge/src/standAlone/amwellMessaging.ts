export {
  AmwellMessagingModule,
  type AWSDKAttachment,
  type AWSDKContact,
  type AWSDKInboxMessage,
  type AWSDKInboxMessageDetails,
  type AWSDKSentMessage,
  type AWSDKSentMessageDetails,
  type AWSDKTopic,
} from '@wren/device';
