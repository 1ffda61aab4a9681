import { type MessagingOperations, rawModule } from '@wren/device';

export type {
  AWSDKAttachment,
  AWSDKContact,
  AWSDKInboxMessage,
  AWSDKInboxMessageDetails,
  AWSDKSentMessage,
  AWSDKSentMessageDetails,
  AWSDKTopic,
} from '@wren/device';

/**
 * The platform's own module, for a host that signs its patients in natively. Code of this app takes the one of
 * `@wren/device`, which keeps patients apart.
 */
export const AmwellMessagingModule = rawModule('AmwellMessagingModule') as MessagingOperations | undefined;
