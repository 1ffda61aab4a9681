import { AmwellMessagingModule } from '@wren/device';

export type {
  AWSDKAttachment,
  AWSDKContact,
  AWSDKInboxMessage,
  AWSDKInboxMessageDetails,
  AWSDKSentMessage,
  AWSDKSentMessageDetails,
  AWSDKTopic,
} from '@wren/device';
// Imported first: `export … from` would put the whole device layer into the main web bundle.
export { AmwellMessagingModule };
